namespace VEM.SceneManagement;

// How a character enters otherwise than in a draw.
public abstract partial class ActionPresenter
{
    /// <summary>Lets each new character among received things make her entrance.</summary>
    protected async Task Welcome(IEnumerable<RewardDetail> received)
    {
        int[] newcomers = [.. received.Where(thing => thing.Type == RewardType.Chara).Select(thing => thing.Id).Distinct()];
        foreach (int id in newcomers)
        {
            // She has come all the same where it can't be played.
            await Attempt(async () =>
            {
                if (await Introduce(id) is { } her)
                    await PlayEntrance(her);
            });
            StopIfOver();
        }
    }

    /// <returns>Null for one who was there before: some lists name her where pieces have come.</returns>
    async Task<GachaEmissionModel?> Introduce(int id)
    {
        UnitEntity her = (await Fetch(ApiName.UnitDetail, new UnitDetailRequestEntity { unit_id = id })).result;
        if (her.notice_flg == 0)
            return null;
        var growth = await Fetch(ApiName.RarityUp, new RarityUpDataRequestEntity { unit_id = id });
        return new GachaEmissionModel
        {
            UnitId = id,
            CharaName = her.character_name,
            UnitName = her.unit_name,
            AttrType = her.attr_type,
            UnitRarity = her.rarity,
            IsNew = true,
            CharaSerif = growth.result.dialogue,
            CutType = growth.result.cut_in_pattern,
        };
    }

    /// <summary>Plays an entrance over all that is open, until the player taps.</summary>
    protected async Task PlayEntrance(GachaEmissionModel her)
    {
        using IDisposable quiet = GameManager.Instance.MissionNoticeManager.HoldBack();
        using IDisposableAsset<Template>? template = await AssetWrapper<Template>.Load(GachaCharaGetAnimView.Template, Alive);
        StopIfOver();
        if (template is null || PopupController.GetLayer(PopupLayer.Second) is not { } stage)
            return;
        await HideLoading();
        StopIfOver();
        var entrance = template.Value.Instantiate<GachaCharaGetAnimView>(stage);
        try
        {
            await entrance.Replay(her, Alive);
        }
        finally
        {
            entrance.Object.DestroyNow();
        }
    }
}
