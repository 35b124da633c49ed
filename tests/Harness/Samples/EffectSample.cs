using VEM.Widgets;

namespace VEM.Harness;

/// <summary>Greys out or blurs the surrounding object, for screenshots of templates.</summary>
public sealed class EffectSample : Sample
{
    protected override void Fill()
    {
        Object.Parent!.Get<ChangeColorChildren>()?.GrayOut(true);
        Object.Parent.Get<GaussianBlur>()?.SetEnabled(true);
    }
}
