using VEM.Engine;
using VEM.Widgets;

namespace VEM.Harness;

/// <summary>Fills the surrounding tab bar, for screenshots of templates.</summary>
public sealed class TabSample : Sample
{
    public string[] Texts { get; set; } = [];
    public int Selected { get; set; }

    /// <summary>The index of the tab with a badge; -1 for none. The next two properties are indexes too.</summary>
    public int Badge { get; set; } = -1;
    public int Locked { get; set; } = -1;
    public int Grey { get; set; } = -1;

    /// <summary>The position of the lock on its tab.</summary>
    public float LockAt { get; set; } = -50;

    protected override void Fill()
    {
        TabView bar = Above<TabView>();
        bar.Initialize([.. Texts.Select((text, i) => new TabItemModel(i, i != Locked, i == Selected, text, i, i == Grey, ""))]);
        for (int i = 0; i < Texts.Length; i++)
        {
            bar.UpdateItemSprite(i, i == Selected);
            bar.UpdateItemText(i, Texts[i]);
            bar.UpdateIcon(i, i);
            bar.UpdateBadge(i, i == Badge);
            bar.UpdateItemIsLocked(i, i == Locked, LockAt);
            if (i == Grey)
                bar.UpdateItemGrayOut(i, true);
        }
    }
}
