namespace VEM.Equipment;

/// <summary>
/// The smithy's mode for awakenings. A piece of equipment can awaken when it has reached its limits. It then gets enchantment slots.
/// </summary>
sealed class EquipAwakePart(EquipStrengthenPresenter screen) : EquipModePart(screen)
{
    const int MaterialQuest = 70301;

    EquipAwakeDataModel data = null!;

    public override SubTutorialSceneType Guide => SubTutorialSceneType.EquipAwakeAndResonace;

    EquipAwakeView View => Screen.Panel.AwakeView;

    public override async Task LoadData() =>
        data = new((await Fetch(ApiName.EquipAwakeData, new EquipAwakeDataRequest { u_equip_id = Piece.U_Id })).result);

    public override void Show() => View.Show(Piece, data);

    public override void SubscribeTriggers()
    {
        On(View.OnClickItemIcon, item => OpenRewardDetail(item), Se.Select);
        On(View.OnClickQuest, GotoQuest, Se.Select);
        On(View.OnClickAwake, Awaken, Se.Select);
    }

    Task GotoQuest()
    {
        if (!data.IsReleaseContent)
        {
            OpenSimplePopup(data.UnlockCondition);
            return Task.CompletedTask;
        }
        PlaySe(Se.Decide);
        var stages = new QuestMainPresenterElementsModel
        {
            QuestType = QuestSubPresenterType.MainStageList,
            QuestId = MaterialQuest,
            QuestCategory = QuestCategory.Search,
            QuestSearchType = (int)SearchQuestType.Enchant,
            RootQuestType = QuestType.Practice,
            BeforeSubPresenterType = QuestSubPresenterType.Equip,
        };
        return Screen.LeaveFor(Presenter.Quest, stages, isSimple: false);
    }

    async Task Awaken()
    {
        var question = new PopupGrowthConfirmModel(
            "覚醒",
            $"以下の素材を使って、\n{Piece.EquipName}を覚醒させますか？",
            [.. data.MaterialModels.Select(material => material.AsCost())],
            await IsOwnerMissing() ? $"※装備できる{Piece.ExclusiveUnitName}は、まだ仲間にいません" : ""
        );
        if ((await Ask<PopupGrowthConfirmPresenter>(question)).BtnId != DialogButton.Yes)
            return;
        var request = new EquipAwakeExecRequest { u_equip_id = Piece.U_Id, mtrl_data = { item_list = ItemList(data.MaterialModels) } };
        var answer = await Fetch(ApiName.EquipAwakeExec, request);
        RewriteEquipAwakeEntity now = answer.result.rewrite_equip_data;
        Piece.IsEquipAwake = true;
        Piece.CanEquipAwake = false;
        Piece.NoticeCanEquipAwake = false;
        Piece.IsLock = now.lock_flg.IsSet();
        Piece.EquipEnchantFrameSkillPairModels = new EnchantRanges(now.lottery_skill_enchant_list).Pair(now.enchant_frame_list);
        Screen.Model.IsSelectEnchant = true;
        await Screen.Celebrate(EquipAnimView.Awakening, Piece.EquipRarity, EquipStrengthenMode.Resonance);
        await Ask<PopupEquipEnchantReleasePresenter>(
            new PopupEquipEnchantReleaseModel(Piece, "エンチャント枠が解放されました！", Piece.EquipEnchantFrameSkillPairModels)
        );
    }

    async Task<bool> IsOwnerMissing() =>
        Piece.ExclusiveUnitId > 0
        && (await Fetch<TeamUnitListRepository>(ApiName.TeamUnitList)).result.unit_list.All(unit => unit.unit_id != Piece.ExclusiveUnitId);
}
