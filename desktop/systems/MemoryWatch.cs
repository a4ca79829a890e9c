namespace Desktop;

/// <summary>Tells the game when the machine's memory has become tight. The collector knows, as of its last run.</summary>
sealed class MemoryWatch
{
    int collections;
    bool wasTight;

    public void Look(EventBroker events)
    {
        if (collections == GC.CollectionCount(0)) return;       // asking allocates
        collections = GC.CollectionCount(0);
        var memory = GC.GetGCMemoryInfo();
        bool isTight = memory.MemoryLoadBytes >= memory.HighMemoryLoadThresholdBytes;
        if (isTight && !wasTight) events.Publish(new LowMemory());
        wasTight = isTight;
    }
}
