namespace VEM.Tests;

public sealed class EffectTests : SoundTestBase
{
    [Fact]
    public void Effects_take_turns_and_a_given_clip_looks_for_a_free_channel()
    {
        for (int i = 0; i < 17; i++)
            Sound.PlaySe("SE_2101");
        Assert.All(Sound.Se, channel => Assert.True(channel.IsPlaying));
        Assert.Equal(1, Sound.CurrentSeChannel);
        Sound.StopSe(5);
        Sound.PlaySe(Silence(1));
        Assert.Equal(6, Sound.CurrentSeChannel);
    }

    [Fact]
    public void A_cue_comes_from_the_battle_then_the_program_then_the_catalogue()
    {
        Sound.battleSoundData["Assets/AssetBundles/Sound/Se/SE_2101.ogg"] = null;
        Sound.PlaySe("SE_2101");
        Assert.Same(SoundData.GetSe("SE_2101"), Sound.Se[0].Clip);
        SoundClip clip = Sound.battleSoundData["Assets/AssetBundles/Sound/Se/SE_1020.ogg"] = Silence(1);
        Sound.PlaySe(SoundData.BattleSe.Wave);
        Assert.Same(clip, Sound.Se[1].Clip);
        Sound.PlaySe(SoundData.BattleSe.Lose);
        Assert.Equal(["SE_1018"], Clips.InUse);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_downloaded_loop_can_be_stopped_by_its_channel(bool afterLoad)
    {
        Action load = Clips.Hold("hum 1");
        int channel = Sound.PlayLoopSE("hum 1", true);
        Sound.PlaySe("SE_2003");
        if (afterLoad)
        {
            load();
            Host.Run(3);
            Assert.True(Sound.Se[channel].IsPlaying);
        }
        Sound.StopSe(channel);
        if (!afterLoad)
            load();
        Host.Run(0.5);
        Assert.All(Sound.Se, each => Assert.False(each.IsPlaying));
    }

    [Fact]
    public void Volumes_follow_the_settings_and_their_mutes()
    {
        Assert.Equal([0.2f, 0.6f, 0.7f, 0.5f, 0.5f], Volumes());
        PopupConfigUtility.SetConfigValue(SaveManager.Key.Config_Se, 100);
        PopupConfigUtility.SetConfigValue(SaveManager.Key.Config_Voice_mute, 1);
        PopupConfigUtility.SetConfigValue(SaveManager.Key.Config_Bgm_mute, 2);
        Sound.ApplySettings();
        Assert.Equal([0.2f, 1, 0, 0.5f, 0.5f], Volumes());
        Assert.Equal((1, 0), (Sound.Se[15].Volume, Sound.Voice[9].Volume));
    }

    static float[] Volumes() => [Sound.BgmVolume, Sound.SeVolume, Sound.VoiceVolume, Sound.BgVoiceVolume, Sound.BgSeVolume];
}
