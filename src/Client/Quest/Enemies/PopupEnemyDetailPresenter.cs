/*
 * Fills the popup from its model, then ties the change button to the view and each plate of skills
 * to a popup built from the same EnemyDataModel.
 */
namespace VEM.Quest;

/// <summary>Shows one enemy of a stage. Each of its plates of skills opens a popup that tells more.</summary>
public sealed class PopupEnemyDetailPresenter()
    : PopupPresenterBase<PopupEnemyDetailModel, PopupEnemyDetailView>("Assets/Prefabs/Popup/Common/PopupEnemyDetail.prefab")
{
    protected override async Task Setup(PopupEnemyDetailModel model, PopupEnemyDetailView view)
    {
        await view.UpdateView(model);
        EnemyDataModel enemy = model.EnemyData;
        PopupEnemySkillView plates = view.SkillView;
        On(view.OnClickChangeBtn, view.UpdateStatusChange, Se.Select);
        On(plates.OnClickSkills, () => Ask<PopupSkillDetailPresenter>(new PopupSkillDetailModel(enemy.ExSkills)), Se.Select);
        // TriggeredSkills are chosen by a non-empty SpCondition, whereas SpSkills are chosen by
        // kind, so the popup opened here can hold different skills from those of kind Sp.
        On(plates.OnClickSpSkills, () => Ask<PopupSpSkillDetailPresenter>(new PopupSkillDetailModel(enemy.TriggeredSkills)), Se.Select);
        On(
            plates.OnClickCharacteristics,
            () => Ask<PopupCharacteristicPresenter>(new PopupCharacteristicModel(enemy.Characteristics)),
            Se.Select
        );
    }
}
