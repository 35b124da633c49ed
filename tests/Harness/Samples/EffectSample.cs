using VEM.Widgets;

namespace VEM.Harness;

/// <summary>Switches on the effect of the object that contains it, for pictures of templates.</summary>
public sealed class EffectSample : Sample
{
    protected override void Fill()
    {
        Object.Parent!.Get<ChangeColorChildren>()?.GrayOut(true);
        Object.Parent.Get<GaussianBlur>()?.SetEnabled(true);
    }
}
