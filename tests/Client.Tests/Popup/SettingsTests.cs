namespace VEM.Tests;

public sealed class SettingsTests : PopupTestBase
{
    static readonly SaveManager.Key[] volumes =
    [
        SaveManager.Key.Config_Bgm,
        SaveManager.Key.Config_Se,
        SaveManager.Key.Config_Voice,
        SaveManager.Key.Config_BgVoice,
        SaveManager.Key.Config_HSceneSe,
    ];

    public SettingsTests()
    {
        AssetWrapper<SoundClip>.Loader = new SilentClips();
        GameManager.Instance.SetRating(GameRatingType.adult);
    }

    static SoundManager Sound => GameManager.Instance.SoundManager;

    static float[] Heard() => [Sound.BgmVolume, Sound.SeVolume, Sound.VoiceVolume, Sound.BgVoiceVolume, Sound.BgSeVolume];

    /// <summary>Opens the settings as screens do: changes are stored only if the player confirms them.</summary>
    PopupConfigModel Open(PopupConfigType tab, PopupConfigPresenterType opener = PopupConfigPresenterType.Home)
    {
        var model = new PopupConfigModel(PopupLayer.First, PopupButtons.CrossNoYes, opener, false);
        Host.Await(PopupController.Show<PopupConfigPresenter>(model))
            .Subscribe(answer =>
            {
                if (answer.BtnId == (int)PopupConfigModelButtons.Accept)
                    model.UpdateSaveData();
                PopupController.Hide(answer).Forget();
            });
        if (model.GetSelectedTab() != tab)
            Tap<TabItemViewBase>((int)tab);
        Assert.Equal(tab, model.GetSelectedTab());
        return model;
    }

    T Find<T>(int i)
        where T : Component => Root.GetAllInChildren<T>().Where(each => each.Object.IsActive).ElementAt(i);

    void Tap<T>(int i)
        where T : Component
    {
        Host.Tap(Find<T>(i).Object);
        Host.Run(0.2);
    }

    void Answer(string text)
    {
        Label label = Root.GetAllInChildren<Label>().Single(each => each.Text == text && each.Object.IsActive);
        Host.Tap(label.Object);
        Host.Run(0.5);
        Assert.Equal(0, PopupController.GetPopupLength());
    }

    [Theory]
    [InlineData("決定", true)]
    [InlineData("キャンセル", false)]
    [InlineData("the back key", false)]
    public void Volumes_are_heard_at_once_and_stored_only_when_accepted(string answer, bool isStored)
    {
        float[] before = Heard();
        Open(PopupConfigType.Sound);
        for (int row = 0; row < volumes.Length; row++)
        {
            Place slider = Find<CustomSlider>(row).Place;
            Host.Drag(slider.ToWorld(slider.Rect.Center), slider.ToWorld(new Vector2(slider.Rect.Right + 20, slider.Rect.Center.Y)));
            Assert.Equal(1, Heard()[row]);
        }
        Assert.All(Sound.Voice, channel => Assert.Equal(1, channel.Volume));

        if (answer == "the back key")
        {
            Back();
            Host.Run(0.5);
        }
        else
            Answer(answer);
        Assert.Equal(isStored ? [1, 1, 1, 1, 1] : before, Heard());
        Assert.True(PreferenceStore.Main!.FinishSaving());
        var nextRun = new PreferenceStore(Path.Combine(Folder, "settings.json"));
        Assert.All(volumes, key => Assert.Equal(isStored ? 100 : -1, nextRun.GetInt(key.ToString(), -1)));
    }

    [Fact]
    public void A_muted_volume_is_silent_and_keeps_its_value()
    {
        PopupConfigModel model = Open(PopupConfigType.Sound);
        PopupConfigVolumeView effects = Find<PopupConfigVolumeView>(1);
        ButtonWrapper[] buttons = [.. effects.Object.GetAllInChildren<ButtonWrapper>().Where(button => button.Object.IsActive)];
        (ButtonWrapper mute, ButtonWrapper minus) = (buttons[0], buttons[1]);

        Host.Tap(mute.Object);
        Assert.Equal(0, Sound.SeVolume);
        Host.Tap(minus.Object);
        Host.Tap(mute.Object);
        Assert.Equal(0.6f, Sound.SeVolume);
        Host.Tap(minus.Object);
        Assert.Equal((0.59f, 59), (Sound.SeVolume, model.SoundConfigValues[1]));

        Host.Tap(mute.Object);
        Host.Tap(Root.GetAllInChildren<Label>().First(label => label.Text == "初期設定に戻す" && label.Object.IsActive).Object);
        Assert.Equal((0.6f, 60), (Sound.SeVolume, Find<CustomSlider>(1).Value));
    }

    [Fact]
    public void Selling_equipment_begins_with_all_kinds_and_rarities()
    {
        Open(PopupConfigType.Equip, PopupConfigPresenterType.Team);
        Tap<VEMToggleButton>(0);
        Tap<VEMRadioButton>(1);
        Tap<VEMToggleButton>(3);
        Answer("決定");
        Assert.Equal(1, PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_EquipAutoSell));
        Assert.Equal([1, 2], PopupConfigUtility.GetConfigConversionArrayValue(SaveManager.Key.Config_EquipAutoSell_Type));
        Assert.Equal([1], PopupConfigUtility.GetConfigConversionArrayValue(SaveManager.Key.Config_EquipAutoSell_Rarity));
    }

    [Fact]
    public void Choices_take_effect_when_they_are_accepted()
    {
        Open(PopupConfigType.Battle);
        Tap<VEMRadioButton>(2);
        Tap<TabItemViewBase>((int)PopupConfigType.Graphic);
        Tap<VEMRadioButton>(3);
        Assert.Equal(30, Host.Loop.TargetFrameRate);
        Answer("決定");
        Assert.Equal(60, Host.Loop.TargetFrameRate);
        Assert.Equal(3, PopupConfigUtility.GetConfigValue(SaveManager.Key.BattleSpeed));
        Assert.Equal(2, Open(PopupConfigType.Battle).GetBattleContentData(PopupConfigBattleContentType.BattleSpeed));
    }

    [Fact]
    public void The_settings_work_over_a_battle_that_stands_still()
    {
        GameManager.Instance.Pause(true);
        var model = new PopupConfigModel(PopupLayer.First, PopupButtons.CrossNoYes, PopupConfigPresenterType.Battle, false);
        Host.Await(PopupController.ShowBattle<PopupConfigPresenter>(model, true, true, 1));
        Tap<TabItemViewBase>(1);
        Assert.Equal(PopupConfigType.Sound, model.GetSelectedTab());
        Host.Tap(
            Root.GetAllInChildren<PopupConfigRadioButtonGroup>()
                .First(row => row.Object.IsActive)
                .Object.GetInChildren<ButtonWrapper>()!
                .Object
        );
        Host.Run(0.5);
        Assert.Equal(2, PopupController.GetPopupLength());
        Back();
        Assert.Equal((1, 0), (PopupController.GetPopupLength(), Clock.Scale));
    }

    [Fact]
    public void A_settings_help_lies_over_the_settings_of_a_battle()
    {
        Open<PopupConfigPresenter>(
            new PopupConfigModel(PopupLayer.Second, PopupButtons.CrossNoYes, PopupConfigPresenterType.Battle, false)
        );
        Tap<TabItemViewBase>(1);
        Host.Tap(Find<PopupConfigRadioButtonGroup>(0).Object.GetInChildren<ButtonWrapper>()!.Object);
        Host.Run(0.5);
        PressText(TextManager.GetText(TextType.CLOSE), PopupLayer.Second);
        Assert.Equal(1, PopupController.GetPopupLength());
    }

    [Theory]
    [InlineData(PopupConfigPresenterType.Home, "バトル*サウンド グラフィック テキスト 自動売却")]
    [InlineData(PopupConfigPresenterType.Adv, "サウンド テキスト*")]
    [InlineData(PopupConfigPresenterType.Battle, "バトル*サウンド")]
    [InlineData(PopupConfigPresenterType.Team, "バトル サウンド テキスト 自動売却*")]
    public void Each_opener_has_its_tabs(PopupConfigPresenterType opener, string tabs)
    {
        var model = new PopupConfigModel(PopupLayer.First, [], opener, false);
        Assert.Equal(tabs, string.Concat(model.TabModel.GetTabsValue().Select(tab => tab.Text + (tab.Selected ? "*" : " "))).Trim());
    }

    /// <summary>At the default settings, the sample shows one character every 0.05 s, and then pauses for 2 s.</summary>
    [Fact]
    public void The_sample_shows_the_text_as_scenarios_will()
    {
        Open(PopupConfigType.Text, PopupConfigPresenterType.Adv);
        Label line = Find<PopupConfigTextSample>(0).Object.GetInChildren<Label>()!;
        Host.RunUntil(() => line.VisibleLength == line.Text.Length);
        double complete = Clock.RealNow;
        Host.RunUntil(() => line.VisibleLength < line.Text.Length);
        Assert.Equal(2, Clock.RealNow - complete, 0.1);
        Host.Run(0.5);
        Assert.InRange(line.VisibleLength, 9, 11);
    }
}
