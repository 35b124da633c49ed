namespace VEM.Character;

/// <summary>One card of a character as screens show it. It can be filled again in place.</summary>
public partial class UnitModel : RosterEntry
{
    /// <summary>Which figure a row shows below her.</summary>
    public UnitSortType SortType { get; set; }

    /// <summary>The card's own name.</summary>
    public string NickName { get; set; } = "";
    public int Rarity { get; set; }
    public int MaxRarity { get; set; }
    public int CoreLv { get; set; }
    public int MaxCoreLv { get; set; }

    /// <summary>All her camps; the main one alone where none are given.</summary>
    public IReadOnlyList<int> UnionList
    {
        get => field is { Count: > 0 } ? field : [Union];
        set;
    }

    public int Affiliation { get; set; }

    /// <summary>How often her level limit was released.</summary>
    public int LvLimitCount { get; set; }
    public GrowthModel Growth { get; set; } = new();
    public GrowthModel LoveGrowth { get; set; } = new();
    public int Power { get; set; }

    /// <summary>Her share of the team's HP.</summary>
    public int TeamHp { get; set; }

    /// <summary>At her level, without the love bonus and the plain parameters of what she wears.</summary>
    public StatusModel Status { get; set; } = new();

    /// <summary>What her love level adds.</summary>
    public StatusModel LoveStatus { get; set; } = new();

    /// <summary>What enchants take their share of.</summary>
    public UnitBaseStatusDataEntity BaseStatus { get; set; } = new();
    public ResistModel Resist { get; set; } = new();

    /// <summary>The two EX slots.</summary>
    public IReadOnlyList<SkillModel> Skills { get; } = [new(), new()];
    public SkillModel UnisonSkill { get; } = new();
    public SkillModel SisterSkill { get; } = new();
    public IReadOnlyList<AbilityModel> Abilitys { get; private set; } = [];
    public SpecificGaugeDataEntity SpecificData { get; private set; } = new();

    /// <summary>What she wears.</summary>
    public IReadOnlyList<EquipDataModel> Equips { get; set; } = [];

    /// <summary>The kinds of weapons that give her a bonus.</summary>
    public IReadOnlyList<EquipType> SpEquipTypes { get; set; } = [];

    /// <summary>Where her exclusive piece can be had.</summary>
    public ExclusiveEquipShopEntity ExclusiveEquipShopData { get; set; } = new();

    /// <summary>The steps of growth that can be paid now.</summary>
    public StrengthenFlagEntity StrengthenFlagList { get; set; } = new();
    public TabCharaDetailBatchDataEntity TabBatchData { get; set; } = new();
    public bool VoiceNoticeFlg { get; set; }
    public bool DirectionNoticeFlg { get; set; }

    /// <summary>Her bonus in an event; where it is given it counts in place of <see cref="RosterEntry.EffectRate"/>.</summary>
    public QuestEventEffectUnitData? EventEffectData { get; private set; }
    public int ShownEffectRate => EventEffectData?.EffectRate ?? EffectRate;
    public IReadOnlyList<ThemeEventBuffEntity> ThemeEventBuffList { get; set; } = [];

    /// <summary>Who lends her; 0 for the player's own.</summary>
    public int FriendUserId { get; set; }

    /// <summary>She may not fight here.</summary>
    public bool IsProhibited { get; set; }

    /// <summary>The brightness of her tall icon.</summary>
    public float ColorRate { get; set; } = 1;

    /// <summary>When her pick-up in the gacha began.</summary>
    public DateTime StartDate { get; private set; }

    // Her profile.

    public string FullName { get; set; } = "";
    public string Birthday { get; set; } = "";
    public int Constellation { get; set; }
    public string GuardianStar { get; set; } = "";
    public int SchoolYear { get; set; }
    public string Committee { get; set; } = "";
    public string Club { get; set; } = "";
    public string Hobby { get; set; } = "";
    public string Cv { get; set; } = "";
    public string Profile { get; set; } = "";

    /// <summary>Null says that she has no bonus in this event.</summary>
    public void SetEventEffect(QuestEventEffectUnitData? effect) => EventEffectData = effect ?? new QuestEventEffectUnitData();

    public EquipDataModel? Worn(EquipPartType part) => Equips.FirstOrDefault(piece => piece.EquipPart == part);

    public bool IsSpecificGauge() => SpecificData is { specific_name: not null, specific_detail: not null };

    public string GetSpecificGaugeIconPath() => $"{SkillModel.IconFolder}specific_{SpecificData.icon_id:0000}.png";

    /// <summary>The sum of a parameter over all that she wears.</summary>
    public int GetEquipParam(EquipParameterType type) =>
        Equips.SelectMany(piece => piece.EquipParameters).Where(value => value.ParameterType == type).Sum(value => value.ParameterValue);

    /// <summary>What she brings to a team: her status with the love bonus and what she wears.</summary>
    public StatusModel GetTotalStatus()
    {
        // The wait is the one figure that is better low, and both its ends take the bonus's minimum.
        int faster = LoveStatus.MinWait + GetEquipParam(EquipParameterType.WAIT);
        var worn = new StatusModel
        {
            Hp = GetEquipParam(EquipParameterType.HP),
            InitExGauge = GetEquipParam(EquipParameterType.START_EX),
            Attack = GetEquipParam(EquipParameterType.ATK) + Equips.Sum(piece => piece.SpAttackBonus),
            Critical = GetEquipParam(EquipParameterType.CRT),
            RecoverEx = GetEquipParam(EquipParameterType.EX),
        };
        return Status.Add(LoveStatus).Add(worn) with
        {
            Lv = Status.Lv,
            MinWait = Status.MinWait - faster,
            MaxWait = Status.MaxWait - faster,
        };
    }

    public string GetTotalStatusTypeText(TeamStatusType type) =>
        type == TeamStatusType.Weight ? $"{GetTotalStatus().Weight}" : GetTotalStatus().GetStatusTypeText(type);

    public string GetStatusTitleBySortType() => UnitOrder.Of(SortType)?.OnCard(this).Caption ?? "";

    public string GetStatusValueBySortType() => UnitOrder.Of(SortType)?.OnCard(this).Value ?? "";
}
