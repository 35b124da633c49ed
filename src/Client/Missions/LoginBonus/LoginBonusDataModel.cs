using System.Globalization;

namespace VEM.Missions;

/// <summary>One login bonus: what its board shows, the days on it, and what the player receives today.</summary>
public sealed class LoginBonusDataModel : ModelBase
{
    const int TransformedView = 2;

    readonly LoginBonusDataEntity bonus;

    public LoginBonusDataModel(LoginBonusDataEntity bonus)
    {
        this.bonus = bonus;
        bool hasStart = TryRead(bonus.start_date, out DateTime start);
        bool hasEnd = TryRead(bonus.end_date, out DateTime end);
        StartDate = start;
        EndDate = end;
        IsEnableDate = hasStart && hasEnd;
        Chara = MakeChara(bonus);
        ItemDetails = [.. bonus.login_bonus_detail_list.Select(Make)];
        LoginBonusListItemEntity? today = bonus.login_bonus_detail_list.LastOrDefault(day => day.login_bonus_no == bonus.bonus_comp_count);
        RewardListModel = new ListModel();
        RewardListModel.ListItems.Add(new LoginBonusRewardSubListItemModel(Make(today ?? new LoginBonusListItemEntity())));
    }

    public LoginBonusType LoginBonusType => (LoginBonusType)bonus.login_bonus_type;
    public string BgId => bonus.bg_id;
    public string LogoId => bonus.logo_id;
    public string CharacterName => bonus.character_name;
    public string VoiceId => bonus.voice_id;

    /// <summary>What the character says. On the ordinary board, <see cref="DialogUe2"/> replaces it later.</summary>
    public string DialogUe1 => bonus.dialogue1;
    public string DialogUe2 => bonus.dialogue2;

    public DateTime StartDate { get; }
    public DateTime EndDate { get; }

    /// <summary>Whether the server has sent the start date and the end date.</summary>
    public bool IsEnableDate { get; }

    /// <summary>Returns whether the bonus still runs tomorrow.</summary>
    public bool GoesOnAfter(DateTimeOffset now) => !IsEnableDate || EndDate.Date > now.LocalDateTime.Date;

    /// <summary>The days of the bonus, in their order.</summary>
    public IReadOnlyList<LoginBonusIconModel> ItemDetails { get; }
    public PictureModel Chara { get; }

    /// <summary>What the player receives today.</summary>
    public ListModel RewardListModel { get; }

    LoginBonusIconModel Make(LoginBonusListItemEntity day) => new(day, bonus.bonus_comp_count, bonus.login_bonus_stamp);

    static PictureModel MakeChara(LoginBonusDataEntity bonus)
    {
        var chara = new PictureModel();
        IVoiceModel voice = new VoiceModel().SetVoiceId(bonus.voice_id, -1);
        chara
            .SetFace("face1")
            .SetHasCard(false)
            .SetHasEffect(false)
            .SetHasWeapon(false)
            .SetTransformed(bonus.unit_view_type == TransformedView)
            .SetId(bonus.unit_id)
            .SetReactions([new ReactionModel(voice, "face1", unlock: false, 0)])
            .SetBalloonTexts([bonus.dialogue1, bonus.dialogue2])
            .SetUseBalloon(true)
            .SetCharaName(bonus.character_name);
        return chara;
    }

    static bool TryRead(string date, out DateTime time) => DateTime.TryParse(date, CultureInfo.InvariantCulture, out time);
}
