using static VEM.Core.SaveManager.Key;

namespace VEM.Character;

/// <summary>The roster's two tabs.</summary>
public sealed class CharaListModel : ModelBase
{
    readonly CharaListDataModel<UnitModel> charaListData = new(
        UnitListUtiility.Store(ChrListSort, ChrListSort_Order, ChrListFilter),
        UnitListUtiility.Choices,
        UnitListUtiility.Arrange
    );

    readonly CharaListDataModel<SisterModel> sisterListData = new(
        SisterListUtility.Store(SisterListSort, SisterListSort_Order, SisterListFilter),
        SisterListUtility.Choices,
        SisterListUtility.Arrange
    );

    /// <summary>The two tabs. Their ids are <see cref="UnitType"/> values.</summary>
    public TabModel TabModel { get; } = TabModel.Of(["Orvane", "シスター"], (int)UnitType.Chara);

    /// <summary>The id of the shop that offers sisters.</summary>
    public int ShopId { get; private set; }

    public ICharaListDataModel GetCurrentListData(UnitType type) => type == UnitType.Chara ? charaListData : sisterListData;

    public void InjectData(UnitListEntity answer) => charaListData.InjectData((answer.unit_list ?? []).Select(unit => UnitModel.Of(unit)));

    public void InjectData(SisterUnitListEntity answer)
    {
        ShopId = answer.shop_id;
        sisterListData.InjectData((answer.sister_unit_list ?? []).Select(SisterModel.Of));
    }
}
