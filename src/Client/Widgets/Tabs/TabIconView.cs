namespace VEM.Widgets;

/// <summary>A tab with a picture. It shrinks while it is pressed, and never reports clicks while it is locked.</summary>
[FromTemplate]
public sealed class TabIconView : TabItemViewBase
{
    CustomEventView eventTrigger = null!;
    Image _icon = null!;

    [FromTemplate]
    Sprite[] sprites = [];

    IDisposable? clicks;

    public override void Initialize(int id)
    {
        base.Initialize(id);
        eventTrigger.Initialize(CustomeEventType.Click);
        clicks?.Dispose();
        clicks = eventTrigger.OnClick.Where(_ => !IsLocked).Subscribe(_ => Report());
    }

    public void UpdateIcon(int index)
    {
        _icon.Sprite = sprites[index];
        _icon.Object.SetActive(true);
    }
}
