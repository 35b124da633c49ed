namespace VEM.Server;

/// <summary>What players do that others may care about. A feature adds its own; they are stored by name.</summary>
public enum DeedKind
{
    /// <summary>The first visit at home of a day.</summary>
    DayBegun,
    StampReceived,
    ReportReceived,
    QuestionnaireAnswered,
    FavoriteChosen,
    MusicChosen,

    /// <summary>The name, the comment, the birthday, the character or the frame.</summary>
    ProfileEdited,
    PlayerFollowed,
    PresentReceived,

    /// <summary>The subject is the pack.</summary>
    PackOpened,

    /// <summary>The subject is the mission's list.</summary>
    MissionReceived,

    /// <summary>The subject is the new rank.</summary>
    RankReached,
    StaminaSpent,
    StaminaRefilled,

    // The subject of these is the thing's id.
    ItemGained,
    ItemSpent,
    CharacterGained,
    SisterGained,
    EquipmentGained,
    FrameGained,
    EquipmentSold,
    EquipmentWorn,
    EquipmentStrengthened,
    EquipmentLevelGained,
    EquipmentLimitBroken,
    EquipmentAwakened,
    EquipmentResonated,
    EnchantDrawn,
    EnchantKept,

    /// <summary>The amount is the slots that each part has gained.</summary>
    EquipmentSlotsBought,

    /// <summary>The subject is the stage. Practice is not counted.</summary>
    BattleBegun,

    /// <summary>The subject is the stage; skipped runs count too.</summary>
    StageCleared,
    AllSkipped,

    /// <summary>The subject is a solo raid's challenge stage.</summary>
    RaidScoreFixed,

    /// <summary>The subject is the kind of patrol or practice, the amount the counts.</summary>
    DailyCountRecovered,

    /// <summary>The subject is the shop, the amount the exchanges.</summary>
    ProductBought,

    TeamFormed,

    /// <summary>The subject is the world raid's boss; a skip counts once.</summary>
    RaidBossFought,

    /// <summary>The subject is the character.</summary>
    CharacterLent,

    /// <summary>The subject is the character, the amount the votes.</summary>
    VoteCast,

    /// <summary>The subject is the tower; only a floor's first clear counts.</summary>
    TowerFloorCleared,

    /// <summary>The subject is the episode; only its first reading counts.</summary>
    EpisodeRead,

    /// <summary>The subject is the sister, the amount the levels.</summary>
    SisterSkillRaised,

    /// <summary>The subject is the sister.</summary>
    SisterAbilityReleased,

    /// <summary>The subject is the gacha, the amount the characters drawn.</summary>
    GachaDrawn,

    /// <summary>The subject is the box gacha, the amount the prizes.</summary>
    BoxDrawn,

    // The subject of these is the character, the amount the levels.
    CharacterLevelGained,
    LoveLevelGained,
    LevelLimitReleased,

    /// <summary>The subject is the season pass, the amount its cells.</summary>
    PassRewardReceived,

    /// <summary>The subject is the trophy.</summary>
    TrophyWon,
    StarGained,
    CoreLevelGained,
    ExSkillRaised,

    /// <summary>The subject is the character who was given stones of experience, however many.</summary>
    CharacterTrained,

    /// <summary>The subject is the character, the amount the gifts.</summary>
    GiftGiven,
}
