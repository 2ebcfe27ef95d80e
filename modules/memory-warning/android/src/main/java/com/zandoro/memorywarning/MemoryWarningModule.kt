package com.zandoro.memorywarning

import android.content.ComponentCallbacks2
import android.content.res.Configuration
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val WARNING = "memoryWarning"

/** Tells the app that Android runs short of memory. React Native tells it on iOS only. */
class MemoryWarningModule : Module() {
  private val callbacks = object : ComponentCallbacks2 {
    override fun onTrimMemory(level: Int) {
      // Every level but these two means that memory is short: there is still enough, and the app only left the screen.
      if (level == ComponentCallbacks2.TRIM_MEMORY_RUNNING_MODERATE) return
      if (level == ComponentCallbacks2.TRIM_MEMORY_UI_HIDDEN) return
      sendEvent(WARNING)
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
