using IronwakeServerShared.Services.Chat;

namespace UI.Chat;

/// <summary>A list whose rows are of different heights. Each message is measured once; only those near the view have a row.</summary>
public sealed class ChatScrollRect : Scroll
{
    const float BufferSize = 200, ScrollDuration = 0.5f, Edge = 20;

    /// <summary>An invisible row, which is filled with a message to measure it.</summary>
    readonly ChatWindowMessage probe = new() { Alpha = 0, Touchable = false };
    readonly Dictionary<int, ChatWindowMessage> liveRows = [];
    readonly Stack<ChatWindowMessage> spareRows = [];

    /// <summary>The top of each measured message, and at the end that of the next one.</summary>
    readonly List<float> tops = [Edge];
    IReadOnlyList<ChatMessage> messages = [];
    (int First, int Last) range = (0, -1);
    float height;

    public ChatScrollRect()
    {
        Flow = default;
        Add(probe);
    }

    protected override float Length => tops[^1] + Edge;
    int Count => tops.Count - 1;

    /// <summary>Shows another list anew, or what was added to the same one. A player who was reading the end stays at the end.</summary>
    public void SetData(IReadOnlyList<ChatMessage> list)
    {
        if (list == messages && Count == list.Count) return;
        bool wasAtEnd = Offset >= Glide.End - BufferSize;
        if (list != messages)
        {
            messages = list;
            tops.RemoveRange(1, Count);
            ShowRange((0, -1));
        }
        while (Count < messages.Count)
        {
            probe.SetData(messages[Count], ShouldShowDate(Count));
            tops.Add(tops[^1] + probe.Size.Y);
        }
        if (wasAtEnd) ScrollToBottom();
    }

    public void ScrollToBottom() => ScrollTo(Length, ScrollDuration);

    protected override void Follow()
    {
        // A long text in the input field makes the list smaller. If the list's end was in view, it stays in view.
        float lost = height - Size.Y;
        height = Size.Y;
        if (lost > 0 && Glide.Goal >= Glide.End - lost - 1) Offset = Glide.End;
        base.Follow();
        if (Count > 0) ShowRange((FindIndexAtPosition(Offset - BufferSize), FindIndexAtPosition(Offset + Size.Y + BufferSize)));
    }

    bool ShouldShowDate(int index) => index == 0 || messages[index].TimeStamp.Date != messages[index - 1].TimeStamp.Date;

    int FindIndexAtPosition(float offset)
    {
        int found = tops.BinarySearch(offset);
        return Math.Clamp(found < 0 ? ~found - 1 : found, 0, Count - 1);
    }

    void ShowRange((int First, int Last) wanted)
    {
        if (wanted == range) return;
        range = wanted;
        foreach (var (index, row) in liveRows)
        {
            if (index >= range.First && index <= range.Last) continue;
            row.Active = false;
            spareRows.Push(row);
            liveRows.Remove(index);
        }
        for (int index = range.First; index <= range.Last; index++)
        {
            if (liveRows.ContainsKey(index)) continue;
            var row = liveRows[index] = spareRows.TryPop(out var unused) ? unused : Add(new ChatWindowMessage());
            row.Active = true;
            row.Position = new(0, -tops[index]);
            row.SetData(messages[index], ShouldShowDate(index));
        }
    }
}
