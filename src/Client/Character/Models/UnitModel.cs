namespace VEM.Character;

/// <summary>A character's card as screens show it. The same object can be filled with another card's data.</summary>
public partial class UnitModel : RosterEntry
{
    /// <summary>The list's sort type. It decides which value is shown below the character.</summary>
    public UnitSortType SortType { get; set; }

    /// <summary>The name of the card, which differs between the cards of one person.</summary>
    public string NickName { get; set; } = "";
    public int Rarity { get; set; }
    public int MaxRarity { get; set; }
    public int CoreLv { get; set; }
    public int MaxCoreLv { get; set; }

    /// <summary>All camps of the character. If none are set, only the main camp.</summary>
    public IReadOnlyList<int> UnionList
    {
        get => field is { Count: > 0 } ? field : [Union];
        set;
    }

    public int Affiliation { get; set; }

    /// <summary>How often the character's level limit was raised.</summary>
    public int LvLimitCount { get; set; }
    public GrowthModel Growth { get; set; } = new();
    public GrowthModel LoveGrowth { get; set; } = new();
    public int Power { get; set; }

    /// <summary>What the character contributes to the team's HP.</summary>
    public int TeamHp { get; set; }

    /// <summary>
    /// The status values at the character's level, including the enchantments of her equipment. <see cref="GetTotalStatus"/> adds the love
    /// bonus and the equipment's own parameters.
    /// </summary>
    public StatusModel Status { get; set; } = new();

    /// <summary>The bonus of the character's love level.</summary>
    public StatusModel LoveStatus { get; set; } = new();

    /// <summary>The values to which the percentages of enchantments are applied.</summary>
    public UnitBaseStatusDataEntity BaseStatus { get; set; } = new();
    public ResistModel Resist { get; set; } = new();

    /// <summary>The two EX skills.</summary>
    public IReadOnlyList<SkillModel> Skills { get; } = [new(), new()];
    public SkillModel UnisonSkill { get; } = new();
    public SkillModel SisterSkill { get; } = new();
    public IReadOnlyList<AbilityModel> Abilitys { get; private set; } = [];
    public SpecificGaugeDataEntity SpecificData { get; private set; } = new();

    public IReadOnlyList<EquipDataModel> Equips { get; set; } = [];

    /// <summary>The types of weapons that give the character a bonus.</summary>
    public IReadOnlyList<EquipType> SpEquipTypes { get; set; } = [];

    /// <summary>The shop that offers the equipment made for this character.</summary>
    public ExclusiveEquipShopEntity ExclusiveEquipShopData { get; set; } = new();

    /// <summary>Which steps of growth the player can pay for now.</summary>
    public StrengthenFlagEntity StrengthenFlagList { get; set; } = new();
    public TabCharaDetailBatchDataEntity TabBatchData { get; set; } = new();
    public bool VoiceNoticeFlg { get; set; }
    public bool DirectionNoticeFlg { get; set; }

    /// <summary>The character's bonus in an event. If it is set, it replaces <see cref="RosterEntry.EffectRate"/>.</summary>
    public QuestEventEffectUnitData? EventEffectData { get; private set; }
    public int ShownEffectRate => EventEffectData?.EffectRate ?? EffectRate;
    public IReadOnlyList<ThemeEventBuffEntity> ThemeEventBuffList { get; set; } = [];

    /// <summary>The id of the player who lends the character; 0 for the player's own.</summary>
    public int FriendUserId { get; set; }

    /// <summary>Whether the character is not allowed in the current quest.</summary>
    public bool IsProhibited { get; set; }

    /// <summary>The brightness of the character's tall icon.</summary>
    public float ColorRate { get; set; } = 1;

    /// <summary>The time at which the character became a pick-up of the gacha.</summary>
    public DateTime StartDate { get; private set; }

    // The character's profile.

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

    /// <summary>Sets the character's bonus in an event. Null means that she has none.</summary>
    public void SetEventEffect(QuestEventEffectUnitData? effect) => EventEffectData = effect ?? new QuestEventEffectUnitData();

    public EquipDataModel? Worn(EquipPartType part) => Equips.FirstOrDefault(piece => piece.EquipPart == part);

    public bool IsSpecificGauge() => SpecificData is { specific_name: not null, specific_detail: not null };

    public string GetSpecificGaugeIconPath() => $"{SkillModel.IconFolder}specific_{SpecificData.icon_id:0000}.png";

    /// <summary>Returns the sum of a parameter over all equipment that the character wears.</summary>
    public int GetEquipParam(EquipParameterType type) =>
        Equips.SelectMany(piece => piece.EquipParameters).Where(value => value.ParameterType == type).Sum(value => value.ParameterValue);

    /// <summary>Returns the status values with which the character fights: with the love bonus and her equipment.</summary>
    public StatusModel GetTotalStatus()
    {
        // A lower wait is better, so subtract its bonuses, from both ends of the range.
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
