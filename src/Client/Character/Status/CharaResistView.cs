namespace VEM.Character;

/// <summary>Shows the resistance of a character or an enemy to each ailment, in words and colours.</summary>
[FromTemplate]
public sealed class CharaResistView : Component
{
    VEMTextLabel poisonText = null!;
    VEMTextLabel paralysisText = null!;
    VEMTextLabel confusionText = null!;
    VEMTextLabel atrophyText = null!;
    VEMTextLabel sealText = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? burnText;

    [FromTemplate(Optional = true)]
    VEMTextLabel? frostbiteText;

    public void UpdateResistView(ResistModel resist)
    {
        poisonText.SetText(Describe(resist.Poison));
        paralysisText.SetText(Describe(resist.Paralysis));
        confusionText.SetText(Describe(resist.Confusion));
        atrophyText.SetText(Describe(resist.Atrophy));
        sealText.SetText(Describe(resist.Seal));
        burnText?.SetText(Describe(resist.Burn));
        frostbiteText?.SetText(Describe(resist.Frostbite));
    }

    static string Describe(int resistance)
    {
        (string color, TextType word) = resistance switch
        {
            1 => ("#5179F2", TextType.RESIST_INVALID),
            2 => ("#539cF2", TextType.RESIST_HALVED),
            4 => ("#f667aa", TextType.RESIST_WEAKNESS),
            5 => ("#f3508d", TextType.RESIST_MAJOR_WEAKNESS),
            _ => ("#3f4961", TextType.RESIST_NORMAL),
        };
        return $"<color={color}>{TextManager.GetText(word)}</color>";
    }
}
