using static VEM.Core.SaveManager;

namespace VEM.Popup;

/// <summary>
/// The settings while the player changes them. Nothing is stored until the opener of the popup calls <see cref="UpdateSaveData"/>.
/// </summary>
public sealed class PopupConfigModel : PopupModel
{
    int[] bgmChannel = [(int)SoundManager.BgmChannel.Home];

    public PopupConfigModel(PopupLayer layer, PopupButton[] buttons, PopupConfigPresenterType configType, bool autoHide)
        : base(layer, buttons, autoHide) => TabModel.SetTabsValue(TabsFor(configType));

    public TabModel TabModel { get; } = new();

    public ConfigValues BattleConfigValues { get; } = ValuesOf(PopupConfigType.Battle);
    public ConfigValues SoundConfigValues { get; } = ValuesOf(PopupConfigType.Sound);

    /// <summary>For each volume, in the order of the rows: 1 if it is muted.</summary>
    public ConfigValues MuteConfigValues { get; } = new([.. Setting.All.Select(setting => setting.Mute).OfType<Key>()]);
    public ConfigValues GraphicConfigValues { get; } = ValuesOf(PopupConfigType.Graphic);
    public ConfigValues TextConfigValues { get; } = ValuesOf(PopupConfigType.Text);

    /// <summary>Three lists of flags: whether dropped equipment is sold automatically, which kinds are sold, and which rarities.</summary>
    public int[][] EquipConfigValues { get; } =
    [
        [PopupConfigUtility.GetConfigValue(Key.Config_EquipAutoSell)],
        PopupConfigUtility.GetConfigArrayValue(Key.Config_EquipAutoSell_Type),
        PopupConfigUtility.GetConfigArrayValue(Key.Config_EquipAutoSell_Rarity),
    ];

    /// <summary>The music channels that are playing while the popup is open.</summary>
    public int[] ConfigBgmChannel => bgmChannel;

    public void SetBgmChannel(params int[] channels) => bgmChannel = channels;

    public void SetBgmChannel(params SoundManager.BgmChannel[] channels) => bgmChannel = [.. channels.Select(channel => (int)channel)];

    static ConfigValues ValuesOf(PopupConfigType tab) => new([.. Setting.Of(tab).Select(setting => setting.Key)]);

    public int GetBattleContentData(PopupConfigBattleContentType type) => BattleConfigValues[(int)type];

    public PopupConfigType GetSelectedTab() =>
        (PopupConfigType)TabModel.GetTabsValue().First(tab => tab.Id == TabModel.GetSelectedTabValue()).Type;

    static List<ITabItemModel> TabsFor(PopupConfigPresenterType opener)
    {
        (PopupConfigType first, PopupConfigType[] tabs) = opener switch
        {
            PopupConfigPresenterType.Home => (PopupConfigType.Battle, Enum.GetValues<PopupConfigType>()),
            PopupConfigPresenterType.Adv => (PopupConfigType.Text, [PopupConfigType.Sound, PopupConfigType.Text]),
            PopupConfigPresenterType.Battle => (PopupConfigType.Battle, [PopupConfigType.Battle, PopupConfigType.Sound]),
            PopupConfigPresenterType.Team => (
                PopupConfigType.Equip,
                [PopupConfigType.Battle, PopupConfigType.Sound, PopupConfigType.Text, PopupConfigType.Equip]
            ),
            _ => throw new ArgumentOutOfRangeException(nameof(opener), opener, "No settings belong to this opener."),
        };
        return
        [
            .. tabs.Select((tab, i) => new TabItemModel(i, isUnlocked: true, tab == first, NameOf(tab), (int)tab, isGrayOut: false, "")),
        ];
    }

    static string NameOf(PopupConfigType tab) =>
        tab switch
        {
            PopupConfigType.Battle => "バトル",
            PopupConfigType.Sound => "サウンド",
            PopupConfigType.Graphic => "グラフィック",
            PopupConfigType.Text => "テキスト",
            _ => "自動売却",
        };

    /// <summary>
    /// Switches automatic selling on or off. The chosen kinds and rarities stay. If none is chosen, switching on chooses all.
    /// </summary>
    public void SetEquipAutoSell(int flag)
    {
        EquipConfigValues[0][0] = flag;
        foreach (int[] flags in EquipConfigValues.Skip(1).Where(flags => flag > 0 && flags.All(each => each == 0)))
            Array.Fill(flags, flag);
    }

    public void SetEquipDefault()
    {
        foreach (int[] flags in EquipConfigValues)
            Array.Fill(flags, PopupConfigUtility.GetDefaultValue(Key.Config_EquipAutoSell));
    }

    /// <summary>Stores the changes and applies them.</summary>
    public void UpdateSaveData()
    {
        BattleConfigValues.Store();
        SoundConfigValues.Store();
        GraphicConfigValues.Store();
        TextConfigValues.Store();
        MuteConfigValues.Store();
        PopupConfigUtility.SetConfigValue(Key.Config_EquipAutoSell, EquipConfigValues[0][0]);
        PopupConfigUtility.SetConfigArrayValue(Key.Config_EquipAutoSell_Type, EquipConfigValues[1]);
        PopupConfigUtility.SetConfigArrayValue(Key.Config_EquipAutoSell_Rarity, EquipConfigValues[2]);
        GameUtility.GetSaveManager()?.Save();
        foreach (Setting setting in Setting.All)
            setting.Apply?.Invoke();
    }
}
