namespace VEM.Equipment;

/// <summary>The equipment that a character wears on one part of her body, with its parameters and its ability, or an empty slot.</summary>
[FromTemplate]
public sealed class CharaDetailEquip : Component
{
    const int LeastColumns = 3;

    SceneObject InfoRoot = null!;
    SceneObject noneText = null!;
    EquipCommonIconView EquipIcon = null!;
    VEMTextLabel Name = null!;
    Grid paramGrid = null!;

    /// <summary>One row for each <see cref="EquipParameterType"/>.</summary>
    EquipStatusParamView[] Params = [];

    ScrollingText Detail = null!;

    /// <summary>Shows each piece of equipment that a character wears, on the panel for its part of the body.</summary>
    public static void ShowAll(IReadOnlyList<CharaDetailEquip> panels, UnitModel unit)
    {
        foreach ((CharaDetailEquip panel, EquipPartType part) in panels.Zip(EquipChoices.Parts))
            panel.Show(unit.Worn(part));
    }

    void Show(EquipDataModel? piece)
    {
        InfoRoot.SetActive(piece is not null);
        noneText.SetActive(piece is null);
        if (piece is null)
            return;
        EquipIcon.Show(piece).Forget();
        EquipIcon.UpdateHasReceived(false);
        EquipIcon.SetLock(false);
        Name.SetText(piece.EquipName);
        Detail.SetText(piece.EquipSkillData.SkillDetail);
        foreach ((int index, EquipStatusParamView row) in Params.Index())
        {
            var type = (EquipParameterType)index;
            row.Object.SetActive(piece.EquipParameters.Any(parameter => parameter.ParameterType == type));
            row.Show(piece, type);
        }
        paramGrid.Columns = Math.Max(LeastColumns, Params.Count(row => row.Object.ActiveSelf));
        paramGrid.Cell = paramGrid.Cell!.Value with
        {
            X = (paramGrid.Place.Size.X + paramGrid.Gap.X) / paramGrid.Columns - paramGrid.Gap.X,
        };
    }
}
