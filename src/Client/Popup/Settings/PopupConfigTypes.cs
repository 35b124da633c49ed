namespace VEM.Popup;

/// <summary>The tabs of the settings.</summary>
public enum PopupConfigType
{
    Battle = 0,
    Sound = 1,
    Graphic = 2,
    Text = 3,
    Equip = 4,
}

/// <summary>The screens that can open the settings. Each shows its own tabs.</summary>
public enum PopupConfigPresenterType
{
    Home = 0,

    /// <summary>A scenario.</summary>
    Adv = 1,
    Battle = 2,

    /// <summary>The preparation of a sortie.</summary>
    Team = 3,
}

/// <summary>The buttons of the settings.</summary>
public enum PopupConfigModelButtons
{
    Close = 0,
    CloseBtn = 1,
    Accept = 2,
}

// The rows of each tab. A row's number is the index of its value in the model ------------------------------------------
// A new row needs a member only if code names it.

public enum PopupConfigBattleContentType
{
    BattleSpeed = 0,
    BattleNoteType = 1,
}

public enum PopupConfigSoundContentType
{
    BGM = 0,
    SE = 1,
    Voice = 2,
    BGVoice = 3,
    H_Scene_SE = 4,
    Wait_Voice = 5,
    AutoText = 6,
}

public enum PopupConfigGraphicContentType
{
    Quality = 0,
    FrameRate = 1,
}

public enum PopupConfigTextContentType
{
    AutoModePattern = 0,
    AutoSpeed = 1,
    TextSpeed = 2,
    WindowAlpha = 3,
}

public enum PopupConfigEquipContentType
{
    EquipAutoSell = 0,
    EquipType = 1,
    EquipRarity = 2,
}
