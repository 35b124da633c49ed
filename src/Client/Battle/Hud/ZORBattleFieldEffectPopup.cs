using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>
/// The icons of a wave's field effects. They are shown for a while at the start of the wave. Their button opens the descriptions.
/// </summary>
[FromTemplate]
public sealed class ZORBattleFieldEffectPopup : BattleView, IBattleListener
{
    const float ShowSeconds = 4;
    const float IconRoom = 58;
    const float Edges = 24;

    ButtonWrapper fieldButton = null!;
    FadingPanel window = null!;
    FieldEffectIconView[] icons = [];

    bool isNew;

    public Observable<Unit> OnDetail => fieldButton.OnClick.Where(_ => Screen.IsFighting).TakeUntil(Gone);

    /// <summary>Fills in the icons of the new wave's field effects. They are shown when the units begin to move.</summary>
    public void Initialize()
    {
        int[] signs = [.. Fight.Field.FieldEffect.Select(effect => effect.icon_id).Distinct().Take(icons.Length)];
        isNew = signs.Length > 0;
        fieldButton.Object.SetActive(isNew);
        window.Shown = false;
        window.Place.Size = window.Place.Size with { X = signs.Length * IconRoom + Edges };
        foreach ((int index, FieldEffectIconView icon) in icons.Index())
        {
            icon.Object.SetActive(index < signs.Length);
            if (index < signs.Length)
                icon.LoadIcon(signs[index]).Forget();
        }
    }

    public void SceneChanged(MainScene scene)
    {
        if (scene != MainScene.MoveStart || !isNew)
            return;
        (isNew, window.Shown) = (false, true);
        After(ShowSeconds, () => window.Shown = false);
    }
}
