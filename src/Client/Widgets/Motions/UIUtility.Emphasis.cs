namespace VEM.Widgets;

// Animations that draw attention.
public static partial class UIUtility
{
    /// <summary>Shows an object with an effect that draws attention, in half a second.</summary>
    public static void CommonEnhance(SceneObject go, UIEnhanceType enhanceType, float endAlpha = 1, Action? oncomplete = null)
    {
        switch (enhanceType)
        {
            case UIEnhanceType.Simple:
                Flash(go, 0.35f, 0.15f, endAlpha, oncomplete);
                break;
            case UIEnhanceType.Expand or UIEnhanceType.ExpandShake:
                Flash(go, 0.2f, 0.3f, endAlpha, oncomplete);
                Settle(go, 0, 1.1f);
                break;
            case UIEnhanceType.Focus or UIEnhanceType.FocusShake:
                Flash(go, 0.2f, 0.3f, endAlpha, oncomplete);
                Settle(go, 2, 0.9f);
                break;
        }
        if (enhanceType is UIEnhanceType.ExpandShake or UIEnhanceType.FocusShake)
            ShakePosition(go, 0.2f, x: 10, y: 10, delay: 0.15f);
    }

    static void Flash(SceneObject go, float inTime, float outTime, float endAlpha, Action? oncomplete) =>
        Fade(go, inTime, 0, 1, () => Fade(go, outTime, 1, endAlpha, oncomplete, Ease.OutSine), Ease.InSine);

    static void Settle(SceneObject go, float from, float over) =>
        Scale(go, 0.2f, from, over, () => Scale(go, 0.3f, over, 1, null, Ease.InSine), Ease.OutQuad);

    /// <summary>Makes an object blink until its animations are stopped or it is destroyed.</summary>
    public static void CommonBlink(SceneObject go, UIBlinkType blinkType, float fromAlpha = 0.1f, float toAlpha = 1)
    {
        float step = blinkType switch
        {
            UIBlinkType.Quick => 0.5f,
            UIBlinkType.Slow => 1.5f,
            _ => 1,
        };
        Blink();

        void Blink() => Fade(go, step, fromAlpha, toAlpha, FadeBack, Ease.OutQuad);
        void FadeBack() => Fade(go, step, toAlpha, fromAlpha, Blink, Ease.InQuad, step);
    }
}
