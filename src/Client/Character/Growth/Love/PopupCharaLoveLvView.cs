/*
 * Shows how far a character's love level rose, with a line for each bonus gained. UpdateView fills
 * the level labels from the popup's model, then adds the lines through AddLines: episodes first,
 * then voices and status bonuses. FitWindow measures these lines, so it has to run after them.
 */
namespace VEM.Character;

[FromTemplate]
public sealed class PopupCharaLoveLvView : ScrollingPopupView
{
    VEMTextLabel beforeLevel = null!;
    VEMTextLabel afterLevel = null!;
    VEMTextLabel maxLevel = null!;
    ScrollArea list = null!;

    [FromTemplate]
    Template episodeLine = null!;

    [FromTemplate]
    Template voiceLine = null!;

    [FromTemplate]
    Template statusLine = null!;

    public override Task UpdateView(IModel model)
    {
        var result = (PopupCharaDetailLoveLvResultModel)model;
        beforeLevel.SetText($"{result.LoveLvBefore}");
        afterLevel.SetText($"{result.LoveLvAfter}");
        maxLevel.SetText($"/{result.MaxLove}");
        AddLines(episodeLine, result.Gain.Episodes);
        AddLines(voiceLine, result.Gain.Voices);
        AddLines(statusLine, result.Gain.StatusLines);
        // The model puts its Scenario button last, so that button appears only if an episode was
        // gained.
        btns[^1].Object.SetActive(result.Gain.Episodes.Length > 0);
        FitWindow();
        return base.UpdateView(model);
    }

    /// <summary>Makes the window smaller if there are only a few lines. Many lines scroll.</summary>
    void FitWindow()
    {
        float spacing = list.Content.Get<VerticalLayout>()!.Spacing;
        // With a list height of 300, a spacing of 4 and three lines of 40, 300 - 3 * 44 = 168 is
        // spare.
        float spare = list.Place.Size.Y - list.Content.Children.Sum(line => line.Place.Size.Y + spacing);
        if (spare > 0)
            window.Place.Size -= new Vector2(0, spare);
    }

    void AddLines(Template kind, IEnumerable<string> texts)
    {
        foreach (string text in texts)
            kind.Instantiate<LoveBonusLineView>(list.Content).UpdateView(text);
    }
}
