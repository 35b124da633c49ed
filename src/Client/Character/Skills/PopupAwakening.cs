using System.Text.RegularExpressions;

namespace VEM.Character;

/// <summary>
/// The rules of a character's awakening, as the server sends them: a sentence first, then lines that begin with a caption.
/// </summary>
public sealed partial class PopupAwakeningModel(string name, string detail, int iconId, string closeSe = Se.Cancel)
    : ReadingPopupModel(closeSe)
{
    /// <summary>The text, split before each caption. A line without a caption belongs to the text before it.</summary>
    readonly string[] texts = NextCaption().Split(detail);

    public string Name => name;
    public string IconPath => $"Assets/AssetBundles/Sprites/Skill/specific_{iconId:0000}.png";
    public string Summary => texts[0];

    /// <summary>The number of marks on the character's gauge, which is the first number in the summary.</summary>
    public int Gauge => Number().Match(Summary) is { Success: true } number ? int.Parse(number.Value) : 0;

    public IReadOnlyList<(string Caption, string Text)> Rules =>
        [.. texts.Skip(1).Select(line => line.Split('：', 2)).Select(parts => (parts[0], parts[1]))];

    [GeneratedRegex("\n(?=[^\n：]*：)")]
    private static partial Regex NextCaption();

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Number();
}

/// <summary>Shows the gauge with its marks, and a row for each rule. The height of the window depends on the rows.</summary>
[FromTemplate]
public sealed class PopupAwakeningView : PopupViewBase
{
    /// <summary>How much higher a row is than its text.</summary>
    const float Border = 20;

    VEMTextLabel title = null!;
    SpriteView icon = null!;
    SceneObject[] marks = [];

    /// <summary>The number of marks. It is shown beside a single mark if there isn't room for all.</summary>
    VEMTextLabel count = null!;

    VEMTextLabel summary = null!;
    VerticalLayout list = null!;
    SceneObject[] rows = [];
    VEMTextLabel[] captions = [];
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
        IReadOnlyList<(string Caption, string Text)> rules = awakening.Rules;
        float height = -list.Spacing;
        foreach ((int number, SceneObject row) in rows.Index())
        {
            row.SetActive(number < rules.Count);
            if (!row.ActiveSelf)
                continue;
            (string caption, string text) = rules[number];
            captions[number].SetText(caption);
            texts[number].SetText(text);
            row.Place.Size = row.Place.Size with { Y = texts[number].GetPreferredHeight() + Border };
            height += row.Place.Size.Y + list.Spacing;
        }
        window.Place.Size += new Vector2(0, height - list.Place.Size.Y);
        await icon.UpdateRender(awakening.IconPath);
    }
}

/// <summary>Explains how a character awakens.</summary>
public sealed class PopupAwakeningPresenter()
    : PopupPresenterBase<PopupAwakeningModel, PopupAwakeningView>("Assets/Prefabs/Popup/Preaparation/Chara/PopupAwakening.prefab");
