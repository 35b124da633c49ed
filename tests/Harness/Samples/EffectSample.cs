using VEM.Widgets;

namespace VEM.Harness;

/// <summary>Switches on the effect in which it stands, for pictures of templates.</summary>
public sealed class EffectSample : Sample
{
    protected override void Fill()
    {
        Object.Parent!.Get<ChangeColorChildren>()?.GrayOut(true);
        Object.Parent.Get<GaussianBlur>()?.SetEnabled(true);
    }
}
