namespace Desktop;

/// <summary>Tells the game when the machine's memory has become tight. The garbage collector knows, as of its last run.</summary>
sealed class MemoryWatch
{
    int collections;
    bool wasTight;

    public void Look(MainLoop loop)
    {
        if (collections == GC.CollectionCount(0)) return;       // asking allocates
        collections = GC.CollectionCount(0);
        var memory = GC.GetGCMemoryInfo();
        bool isTight = memory.MemoryLoadBytes >= memory.HighMemoryLoadThresholdBytes;
        if (isTight && !wasTight)
        {
            loop.Log.Warn($"memory is tight: {memory.MemoryLoadBytes >> 20} of {memory.TotalAvailableMemoryBytes >> 20} MB are in use");
            loop.Events.Publish(new LowMemory());
        }
        wasTight = isTight;
    }
}
