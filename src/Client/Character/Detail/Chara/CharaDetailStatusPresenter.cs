namespace VEM.Character;

/// <summary>The first tab of an owned character: her status values, skills and equipment.</summary>
[SubScreen(CharaSubPresenterType.Detail, CharaDetailView.Template)]
public sealed class CharaDetailStatusPresenter(CharaDetailModel model, CharaDetailView view, IDetailHost host)
    : CharaDetailPresenterBase<CharaDetailStatusView>(CharaDetailTabType.Detail, CharaDetailStatusView.Template, model, view, host)
{
    protected override void UpdateView()
    {
        Page.UpdateView(Unit);
        Page.SetActiveEquipDetail(Unit.Equips.Count > 0);
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        new CharaDetailButtons(this, model, view).SubscribeStatusPage(Page);
        On(Page.OnClickEquip, () => OpenTab(CharaDetailTabType.Equip), Se.Select);
        On(Page.OnHoldEquip, touch => GotoEquipStrengthen((EquipPartType)touch.Id), Se.Decide);
    }
}
