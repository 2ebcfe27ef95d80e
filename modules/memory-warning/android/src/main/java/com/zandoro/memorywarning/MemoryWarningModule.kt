package com.zandoro.memorywarning

import android.content.ComponentCallbacks2
import android.content.res.Configuration
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val WARNING = "memoryWarning"

/** There is still enough, or the app only left the screen: the last two are all that Android 14 and later send. */
private val HARMLESS_LEVELS = setOf(
  ComponentCallbacks2.TRIM_MEMORY_RUNNING_MODERATE,
  ComponentCallbacks2.TRIM_MEMORY_UI_HIDDEN,
  ComponentCallbacks2.TRIM_MEMORY_BACKGROUND
)

/** Tells the app that Android runs short of memory. React Native tells it on iOS only. */
class MemoryWarningModule : Module() {
  private val callbacks = object : ComponentCallbacks2 {
    override fun onTrimMemory(level: Int) {
      if (level !in HARMLESS_LEVELS) sendEvent(WARNING)
    }

    override fun onConfigurationChanged(newConfig: Configuration) = Unit

    @Deprecated("Android calls onTrimMemory instead.")
    override fun onLowMemory() = Unit
  }

  override fun definition() = ModuleDefinition {
    Name("MemoryWarning")
    Events(WARNING)
    OnCreate { appContext.reactContext?.applicationContext?.registerComponentCallbacks(callbacks) }
    OnDestroy { appContext.reactContext?.applicationContext?.unregisterComponentCallbacks(callbacks) }
  }
}
