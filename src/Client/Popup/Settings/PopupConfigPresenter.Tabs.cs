/*
 * Connects each tab of the settings to the model, so that the player's changes are written there
 * and accompanied by a sound. The tabs except the one for equipment start with the shared Bind,
 * which shows the values and subscribes first. Handlers added here for the same events therefore
 * find the new value already in the model. Volumes are also applied to the running sound at once,
 * which is why Dispose has to restore the stored ones.
 */
using static VEM.Popup.PopupConfigSoundContentType;

namespace VEM.Popup;

public sealed partial class PopupConfigPresenter
{
    /// <summary>The shortest time between two click sounds of a moving slider, in seconds.</summary>
    const double TickPause = 0.06;

    double lastTick;

    void BindBattle(PopupConfigContentView content)
    {
        Bind(content, model.BattleConfigValues);
        content.OnChange.Subscribe(_ => Click());
    }

    void BindGraphic(PopupConfigContentView content)
    {
        Bind(content, model.GraphicConfigValues);
        content.OnChange.Subscribe(_ => Click());
    }

    void BindText(PopupConfigTextContentView content)
    {
        Bind(content, model.TextConfigValues);
        content.OnChange.Subscribe(_ =>
        {
            // A dragged slider reports many values, so the sound is limited here, while the
            // preview follows each of them. It reads the whole list, which Bind has already
            // updated.
            Tick();
            content.ShowSample(model.TextConfigValues);
        });
    }

    void Tick()
    {
        // A change 0.04 seconds after the last click stays silent, one after 0.07 seconds clicks.
        // The time is kept only when a click is played, so a steady drag goes on clicking at
        // intervals.
        if (Clock.RealNow - lastTick < TickPause)
            return;
        lastTick = Clock.RealNow;
        Click();
    }

    // Sound --------------------------------------------------------------------------------------------------------

    void BindSound(PopupConfigSoundContentView content)
    {
        Bind(content, model.SoundConfigValues);
        content.SetMuteList(model.MuteConfigValues);
        content.OnChange.Subscribe(change =>
        {
            // The rows with a mute value must come first on the tab, in the order of the mute
            // values, because one index is used for both lists. A volume doesn't click here:
            // PlaySample does that when the change is finished.
            if (change.Row < model.MuteConfigValues.Count)
                SoundChange(change.Row);
            else
                Click();
        });
        content.OnEndSlider.Subscribe(PlaySample);
        content.OnClickMute.Subscribe(row =>
        {
            // Turns 0 into 1 and 1 into 0.
            model.MuteConfigValues[row] ^= 1;
            content.SetMuteList(model.MuteConfigValues);
            SoundChange(row);
            Click();
        });
        // Bind's handler for the same button has already reset the volumes and played the sound.
        // Only the mutes are left, and then each volume is applied from both lists.
        content.OnClickReset.Subscribe(_ =>
        {
            model.MuteConfigValues.SetDefault();
            content.SetMuteList(model.MuteConfigValues);
            for (int row = 0; row < model.MuteConfigValues.Count; row++)
                SoundChange(row);
        });
    }

    /// <summary>Applies a volume without storing it, so that the player hears it.</summary>
    void SoundChange(int row)
    {
        if (Sound is not { } sound)
            return;
        // Muting leaves the slider's value alone, so the volume comes back afterwards: 80 gives
        // 0.8, muted 0, and then 0.8 again.
        float volume = model.MuteConfigValues[row] == 1 ? 0 : model.SoundConfigValues[row] / 100f;
        switch ((PopupConfigSoundContentType)row)
        {
            case BGM:
                // Include the channel of the home screen, because its music may still be playing on other screens.
                sound.SetBgmVolume(volume, [.. model.ConfigBgmChannel, sound.CurrentBgmChannel, (int)SoundManager.BgmChannel.Home]);
                break;
            case SE:
                sound.SetSeVolume(volume, -1);
                break;
            case Voice:
                sound.SetVoiceVolume(volume);
                break;
            case BGVoice:
                sound.SetBgVoiceVolume(volume, -1);
                break;
            case H_Scene_SE:
                sound.SetBgSeVolume(volume, -1);
                break;
        }
    }

    /// <summary>
    /// Plays a sample for a volume. Music needs none because it is already playing, and for the sound effects the click is enough.
    /// </summary>
    static void PlaySample(int row)
    {
        Click();
        switch ((PopupConfigSoundContentType)row)
        {
            case Voice:
                Sound?.PlayVoice(1, 1003001, 0);
                break;
            case BGVoice:
                Sound?.PlayBgVoice(BgSoundType.VoConfig, "b000_000_0000", 1, isLoop: false);
                break;
            case H_Scene_SE:
                Sound?.PlayBgSe(BgSoundType.SeConfig, "SE_2003", 1, isLoop: false);
                break;
        }
    }

    /// <summary>Restores the stored volumes, because the player may have tried others without storing them.</summary>
    public override void Dispose()
    {
        // Once disposed, a further call must not touch the volumes again.
        if (!disposed)
            Sound?.ApplySettings();
        base.Dispose();
    }

    // Equipment ----------------------------------------------------------------------------------------------------

    void BindEquip(PopupConfigEquipAutoSellContentView content)
    {
        content.SetListValue(model.EquipConfigValues);
        On(content.OnClickHelp, ShowHelp, Se.Select);
        content.OnClickReset.Subscribe(_ => SetEquip(content, model.SetEquipDefault, Se.Cancel));
        // The row is ignored because the switch is the only row of this tab. The toggle groups
        // below report 1 for the kinds and 2 for the rarities, which are their indices in the
        // model.
        content.OnChange.Subscribe(change => SetEquip(content, () => model.SetEquipAutoSell(change.Value), Se.Select));
        content.OnSelectChange_toggle.Subscribe(change =>
            SetEquip(content, () => model.EquipConfigValues[change.Row] = change.Flags, Se.Select)
        );
    }

    /// <summary>
    /// The change must run before the tab is shown again: switching on may also fill the kinds and
    /// rarities, and the gray cover depends on the switch. Showing the flags raises no events, so
    /// this doesn't call itself again.
    /// </summary>
    void SetEquip(PopupConfigEquipAutoSellContentView content, Action change, string sound)
    {
        PlaySe(sound);
        change();
        content.SetListValue(model.EquipConfigValues);
    }
}
