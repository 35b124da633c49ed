namespace VEM.Gacha;

/// <summary>The animations that introduce new characters outside the gacha.</summary>
public sealed class Entrances(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>Plays the entrance animation of each new character among the received rewards, until the player skips the rest.</summary>
    public async Task Play(IEnumerable<RewardDetail> received)
    {
        int[] newcomers = [.. received.Where(thing => thing.Type == RewardType.Chara).Select(thing => thing.Id).Distinct()];
        bool isSkipped = false;
        foreach (int id in newcomers)
        {
            // Continue if an animation can't be played: the player has the rewards in any case.
            await Attempt(async () =>
            {
                if (await Introduce(id) is { } her)
                    isSkipped = await Play(her, isFollowed: id != newcomers[^1]);
            });
            StopIfOver();
            if (isSkipped)
                return;
        }
    }

    /// <returns>
    /// Null if the character isn't new. Some lists of rewards also contain characters for whom the player has received pieces instead.
    /// </returns>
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

    /// <summary>Plays a character's entrance animation in front of everything else, until the player taps.</summary>
    /// <param name="isFollowed">Whether to show a button that skips this animation and all that follow.</param>
    /// <returns>Whether the player has skipped.</returns>
    public async Task<bool> Play(GachaEmissionModel her, bool isFollowed = false)
    {
        using IDisposable quiet = HoldBackNotices();
        using IDisposableAsset<Template>? template = await AssetWrapper<Template>.Load(GachaCharaGetAnimView.Template, Gone);
        StopIfOver();
        if (template is null || PopupController.GetLayer(PopupLayer.Second) is not { } stage)
            return false;
        await HideLoading();
        StopIfOver();
        var entrance = template.Value.Instantiate<GachaCharaGetAnimView>(stage);
        try
        {
            return await entrance.Replay(her, Gone, isFollowed);
        }
        finally
        {
            entrance.Object.DestroyNow();
        }
    }
}
