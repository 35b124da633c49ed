namespace VEM.Character;

/// <summary>A gauge with its marks, and a row for each rule, in a window that is as high as they need.</summary>
public sealed class PopupAwakeningView : PopupViewBase
{
    /// <summary>What a row has above and below its text.</summary>
    const float Border = 20;

    [FromTemplate]
    VEMTextLabel title = null!;

    [FromTemplate]
    SpriteView icon = null!;

    [FromTemplate]
    SceneObject[] marks = [];

    /// <summary>Beside a single mark, where the gauge has more of them than there is room for.</summary>
    [FromTemplate]
    VEMTextLabel count = null!;

    [FromTemplate]
    VEMTextLabel summary = null!;

    [FromTemplate]
    VerticalLayout list = null!;

    [FromTemplate]
    SceneObject[] rows = [];

    [FromTemplate]
    VEMTextLabel[] captions = [];

    [FromTemplate]
    VEMTextLabel[] texts = [];

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var awakening = (PopupAwakeningModel)model;
        title.SetText(awakening.Name);
        summary.SetText(awakening.Summary);
        bool hasRoom = awakening.Gauge <= marks.Length;
        foreach ((int number, SceneObject mark) in marks.Index())
            mark.SetActive(number < (hasRoom ? awakening.Gauge : 1));
        count.SetTextOrHide(hasRoom ? "" : $"× {awakening.Gauge}");
        float height = -list.Spacing;
        foreach ((int number, SceneObject row) in rows.Index())
        {
            row.SetActive(number < awakening.Rules.Count);
            if (!row.ActiveSelf)
                continue;
            (string caption, string text) = awakening.Rules[number];
            captions[number].SetText(caption);
            texts[number].SetText(text);
            row.Place.Size = row.Place.Size with { Y = texts[number].GetPreferredHeight() + Border };
            height += row.Place.Size.Y + list.Spacing;
        }
        window.Place.Size += new Vector2(0, height - list.Place.Size.Y);
        await icon.UpdateRender(awakening.IconPath);
    }
}
