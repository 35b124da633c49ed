namespace VEM.Battle;

/// <summary>The panel below the word "defeat", with the hints and the buttons.</summary>
[FromTemplate]
public sealed class DefeatView : Component
{
    SceneObject[] rows = [];
    VEMTextLabel[] abouts = [];
    VEMTextLabel[] texts = [];
    ButtonWrapper growBtn = null!;
    ButtonWrapper teamBtn = null!;
    public ResultEnd End = null!;

    public Observable<Unit> OnClickGrow => growBtn.OnClick;
    public Observable<Unit> OnClickTeam => teamBtn.OnClick;

    /// <param name="canLeave">Whether the player can return to a sortie screen, directly or after strengthening the characters.</param>
    public void Show(IReadOnlyList<DefeatHint> hints, bool canLeave)
    {
        Object.SetActive(true);
        foreach ((int index, SceneObject row) in rows.Index())
        {
            row.SetActive(index < hints.Count);
            abouts[index].SetText(hints.ElementAtOrDefault(index)?.About ?? "");
            texts[index].SetText(hints.ElementAtOrDefault(index)?.Text ?? "");
        }
        growBtn.Object.SetActive(canLeave);
        teamBtn.Object.SetActive(canLeave);
    }
}
