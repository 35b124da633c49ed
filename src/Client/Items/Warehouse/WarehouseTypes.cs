namespace VEM.Items;

public enum WarehouseSubPresenterType
{
    Top = 0,
}

/// <summary>The warehouse's tabs.</summary>
public enum WarehouseType
{
    Item = 0,
    Strengthen = 1,
    Piece = 2,
}

/// <summary>The parameters that open the warehouse on a certain tab.</summary>
public sealed record WarehouseElementsModel(WarehouseType Tab) : IPresenterElementsModel;
