namespace VEM.Character;

/// <summary>The question before EX skills are raised. It shows both skills as they will be afterwards, and the cost.</summary>
public sealed class PopupCharaDetailExSkillStrengthenModel(IReadOnlyList<SkillModel> skills, IReadOnlyList<ItemModel> cost)
    : PopupQuestionModel
{
    public IReadOnlyList<SkillModel> StrengthenedSkillModels => skills;
    public IReadOnlyList<ItemModel> CostItemModels => cost;
}

public sealed class PopupCharaDetailExSkillStrengthenPresenter()
    : PopupPresenterBase<PopupCharaDetailExSkillStrengthenModel, PopupCharaExSkillStrengthenView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupCharaExStrengthenCheck.prefab"
    )
{
    protected override Task Setup(PopupCharaDetailExSkillStrengthenModel model, PopupCharaExSkillStrengthenView view)
    {
        On(view.OnClickItemIcon, item => OpenRewardDetail(item), Se.Select);
        On(
            view.OnClickSkillDetailBtn,
            () => Ask<PopupSkillDetailPresenter>(new PopupSkillDetailModel(model.StrengthenedSkillModels)),
            Se.Select
        );
        return base.Setup(model, view);
    }
}
