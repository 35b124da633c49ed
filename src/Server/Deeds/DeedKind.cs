namespace VEM.Server;

/// <summary>Actions of players that other features may react to. Features add their own. They are stored by name.</summary>
public enum DeedKind
{
    /// <summary>The first visit to the home screen on a day.</summary>
    DayBegun,
    StampReceived,
    ReportReceived,
    QuestionnaireAnswered,
    FavoriteChosen,
    MusicChosen,

    /// <summary>The name, the comment, the birthday, the character or the frame was changed.</summary>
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

    // For these the subject is the thing's id.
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

    /// <summary>The amount is the number of slots that each part has gained.</summary>
    EquipmentSlotsBought,

    /// <summary>The subject is the stage. Practice battles don't count.</summary>
    BattleBegun,

    // What happened in a battle, won or lost. The subject is the stage. BattleReport counts them.
    UnisonPlayed,
    RumbleWon,
    TeamCharged,
    WeaknessHit,
    GaugeBroken,
    SisterSkillUsed,

    /// <summary>The subject is the stage. Skipped runs count too.</summary>
    StageCleared,
    AllSkipped,

    /// <summary>The subject is the challenge stage of a solo raid.</summary>
    RaidScoreFixed,

    /// <summary>The subject is the kind of patrol or practice, the amount the restored counts.</summary>
    DailyCountRecovered,

    /// <summary>The subject is the shop, the amount the number of exchanges.</summary>
    ProductBought,

    TeamFormed,

    /// <summary>The subject is the world raid. A skip counts once.</summary>
    RaidBossFought,

    /// <summary>The subject is the world raid.</summary>
    CharacterLent,

    /// <summary>The subject is the character, the amount the number of votes.</summary>
    VoteCast,

    /// <summary>The subject is the tower. Only the first clear of a floor counts.</summary>
    TowerFloorCleared,

    /// <summary>The subject is the episode. Only reading it for the first time counts.</summary>
    EpisodeRead,

    /// <summary>The subject is the sister, the amount the number of levels.</summary>
    SisterSkillRaised,

    /// <summary>The subject is the sister.</summary>
    SisterAbilityReleased,

    /// <summary>The subject is the gacha, the amount the number of characters.</summary>
    GachaDrawn,

    /// <summary>The subject is the box gacha, the amount the number of prizes.</summary>
    BoxDrawn,

    // For these the subject is the character, the amount the number of levels.
    CharacterLevelGained,
    LoveLevelGained,
    LevelLimitReleased,

    /// <summary>The subject is the season pass, the amount the number of its rewards.</summary>
    PassRewardReceived,

    /// <summary>The subject is the trophy.</summary>
    TrophyWon,
    StarGained,
    CoreLevelGained,
    ExSkillRaised,

    /// <summary>The subject is the character who got experience from items. The number of items doesn't matter.</summary>
    CharacterTrained,

    /// <summary>The subject is the character, the amount the number of gifts.</summary>
    GiftGiven,
}
