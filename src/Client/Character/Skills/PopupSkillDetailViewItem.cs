/*
 * Lays out one skill block whose height follows its texts. It starts from a preset height, lets
 * the base class fill in the shared parts, and then takes off what each text leaves unused. The
 * awakened part comes last, and only if the skill has one. Each text must be set before it is
 * measured.
 */
namespace VEM.Character;

/// <summary>An EX skill and, below it, its awakened form.</summary>
[FromTemplate]
public sealed class PopupSkillDetailViewItem : SkillBlockView
{
    static readonly SKColor firstColor = new(248, 91, 139);
    static readonly SKColor otherColor = new(91, 169, 248);

    Graphic headerBg = null!;
    VEMTextLabel headerText = null!;
    ExCostView cost = null!;
    SceneObject specificRoot = null!;
    VEMTextLabel specifcHeaderText = null!;
    VEMTextLabel specificTitle = null!;
    ScrollingText specificDetail = null!;
    ExCostView specificCost = null!;

    /// <summary>The height of the view without the awakened form, and with it.</summary>
    [FromTemplate]
    float[] heights = [];

    public override void UpdateView(SkillModel skill, int number)
    {
        Place.Size = Place.Size with { Y = heights[skill.IsSpecificSkill() ? 1 : 0] };
        base.UpdateView(skill, number);
        headerBg.Color = number == 0 ? firstColor : otherColor;
        // The index starts at 0 but the header at 1, so index 1 gives EXスキル2.
        headerText.SetText($"EXスキル{number + 1}");
        cost.UpdateView(skill.CostExGauge);
        specificRoot.SetActive(skill.IsSpecificSkill());
        float spare = detailText.ShrinkToText(detailText.Place);
        Place.Size -= new Vector2(0, spare);
        if (!skill.IsSpecificSkill())
            return;
        specifcHeaderText.SetText($"EXスキル{number + 1}+");
        specificTitle.SetText(skill.SpecificName);
        specificDetail.SetText(skill.SpecificDetail);
        specificCost.UpdateView(skill.SpecificCostExGauge);
        // Moves the awakened part up by the height taken off the text above it, so that no gap
        // stays between them.
        specificRoot.Place.AnchoredPosition += new Vector2(0, spare);
        Place.Size -= new Vector2(0, specificDetail.ShrinkToText(specificRoot.Place));
    }
}
