namespace VEM.Equipment;

/// <summary>The rows for the parameters of a piece. Parameters without a row are left out.</summary>
[FromTemplate]
public sealed class EquipParameterRows : Component
{
    /// <summary>The maximum number of rows in a single column. With more rows, there are two columns.</summary>
    const int MostInOneColumn = 3;

    Grid grid = null!;
    List<EquipStatusParamView> equipParams = [];

    /// <summary>Whether parameters with the value 0 are shown too.</summary>
    public bool ShowsZero { get; set; }

    public void Show(EquipDataModel piece)
    {
        foreach (EquipStatusParamView row in equipParams)
            row.Object.SetActive(false);
        foreach (var (row, (type, value)) in equipParams.Zip(piece.EquipParameters))
        {
            row.Object.SetActive(ShowsZero || value > 0);
            row.Show(piece, type);
        }
        grid.Columns = equipParams.Count(row => row.Object.ActiveSelf) > MostInOneColumn ? 2 : 1;
        grid.Cell = grid.Cell!.Value with { X = (Place.Size.X + grid.Gap.X) / grid.Columns - grid.Gap.X };
    }

    /// <summary>Shows by how much a parameter would rise.</summary>
    public void ShowRise(EquipParameterType type, int value, int upValue) =>
        equipParams.Find(row => row.ParamType == type)?.SetParamText(type, value, upValue);
}
