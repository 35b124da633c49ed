namespace VEM.Novel;

/// <summary>
/// Plays scenarios: <see cref="Load"/> a chapter, <see cref="JumpScenario"/>, wait until the player has ended, <see cref="Clear"/>. Its
/// template determines how it looks, and the game provides files and sounds. The format of chapters is described in docs/stories.md.
/// </summary>
[FromTemplate]
public sealed class ScenarioEngine : Component, IPointerClick, ISecondaryClick, IWheel
{
    /// <summary>The settings of this chapter apply to all others.</summary>
    public const string MasterChapterKey = "Adventure/Master.chapter.asset";

    /// <summary>
    /// After this many seconds without an event, the wheel counts again. Touchpads send an event in each frame of a single stroke.
    /// </summary>
    const double StrokeEnd = 0.12;

    /// <summary>The window, the choices and the buttons, which the reader can hide.</summary>
    SceneObject reading = null!;

    SceneObject menuArea = null!;
    VideoPlayer moviePlayer = null!;

    IScenarioSource source = null!;
    ChapterFile? chapter;
    double lastTurn = double.NegativeInfinity;
    double hiddenAt;

    /// <summary>Whether the last voice belongs to a page, and may end with it. A song of the scenario's own is heard over the next pages.</summary>
    bool isPageVoice;

    public ScenarioEngine() => Player = new ScenarioPlayer(this);

    [FromTemplate]
    public LayerSet Layers { get; private set; } = null!;

    [FromTemplate]
    public TextWindow Window { get; private set; } = null!;

    [FromTemplate]
    public ChoiceBox Choices { get; private set; } = null!;

    [FromTemplate]
    public Backlog Backlog { get; private set; } = null!;

    [FromTemplate]
    internal ScenarioCurtain Curtain { get; private set; } = null!;

    public ScenarioConfig Config { get; } = new();
    public ScenarioPlayer Player { get; }
    public IScenarioSounds Sounds { get; private set; } = null!;
    internal ScenarioFiles Files { get; private set; } = null!;
    internal Cast Cast { get; private set; } = null!;

    /// <summary>Receives the rows of <c>/send</c>.</summary>
    public Action<ScenarioRow>? MessageTarget { get; set; }

    /// <summary>Whether there was a tap, which counts in this frame's step. The game can set it instead of the reader.</summary>
    public bool HasInput { get; set; }

    /// <summary>Whether something of the game covers the scenario, such as the settings. It is paused then and takes no input.</summary>
    public bool IsSuspended { get; set; }

    public bool ShowsMenu
    {
        get => menuArea.ActiveSelf;
        set => menuArea.SetActive(value);
    }

    /// <summary>Whether the reader has hidden the window to see the whole picture. The next tap shows it again.</summary>
    public bool IsWindowHidden
    {
        get => !reading.ActiveSelf;
        set
        {
            reading.SetActive(!value);
            hiddenAt = Clock.RealNow;
        }
    }

    internal bool IsPlayingMovie => moviePlayer.IsPlaying;

    bool TakesInput => Player.IsPlaying && !IsSuspended && !Backlog.IsOpen;

    public void Connect(IScenarioSource files, IScenarioSounds sounds)
    {
        source = files;
        Sounds = sounds;
        Files = new ScenarioFiles(files);
        Backlog.VoiceWanted += page =>
        {
            Sounds.PlayVoice(page.Voice, isBehind: false);
            isPageVoice = true;
        };
    }

    /// <summary>Reads a chapter and downloads the files that it uses.</summary>
    /// <returns>The errors in the chapter.</returns>
    public async Task<IReadOnlyList<string>> Load(string chapterKey, CommandTable commands, CancellationToken stop)
    {
        chapter = null;
        ChapterFile? master = await Read(MasterChapterKey, commands, master: null, stop);
        if (master is null || await Read(chapterKey, commands, master, stop) is not { } read)
            return [$"{(master is null ? MasterChapterKey : chapterKey)} is  not scenario file"];
        await source.Download(Config.HasVoices ? read.Files.Concat(read.Voices) : read.Files, stop);
        chapter = read;
        return [.. master.Errors, .. read.Errors];
    }

    async Task<ChapterFile?> Read(string key, CommandTable commands, ChapterFile? master, CancellationToken stop)
    {
        using var wanted = CancellationTokenSource.CreateLinkedTokenSource(stop);
        string? text = await source.Load<string>(key, wanted.Token);
        wanted.Cancel();
        return text is null ? null : ChapterReader.Read(key, text, commands, master);
    }

    /// <summary>Starts a scenario of the loaded chapter at normal speed.</summary>
    /// <returns>False if the chapter doesn't have this label.</returns>
    public bool JumpScenario(string label)
    {
        if (chapter is null || !chapter.Scenarios.TryGetValue(label.TrimStart('*'), out int start))
            return false;
        Config.IsAuto = false;
        Config.IsSkip = false;
        HasInput = false;
        IsSuspended = false;
        IsWindowHidden = false;
        ShowsMenu = true;
        Window.Clear();
        Layers.Rebuild(this, chapter.Definitions.Layers);
        Cast = new Cast(Layers, Config);
        Player.Begin(chapter, start);
        return true;
    }

    /// <summary>
    /// Stops the scenario and releases everything that was shown. Until then, the last picture of a finished scenario stays visible.
    /// </summary>
    public void Clear()
    {
        Player.End();
        StopMovie();
        Choices.Clear();
        Backlog.Clear();
        Curtain.Uncover(0);
        Layers.Rebuild(this, []);
        Files.Keep([]);
        Sounds.StopVoice();
        Sounds.StopAmbience();
        Sounds.StopEffects(onlyLoop: true);
        chapter = null;
    }

    /// <summary>Closes the text window until the next page.</summary>
    public void CloseWindow() => Window.IsOpen = false;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!TakesInput)
            return;
        if (!IsWindowHidden)
            HasInput = true;
        // The second half of a double click on the button that hides the window doesn't show it again.
        else if (Clock.RealNow - hiddenAt > PointerPress.DoubleClick || GameLoop.Current.Input.SeriesStart > hiddenAt)
            IsWindowHidden = false;
    }

    public void OnSecondaryClick(PointerEvent pointer)
    {
        if (TakesInput)
            IsWindowHidden = !IsWindowHidden;
    }

    public void OnWheel(PointerEvent pointer)
    {
        bool isNewStroke = Clock.RealNow - lastTurn > StrokeEnd;
        lastTurn = Clock.RealNow;
        if (!isNewStroke)
            return;
        if (pointer.Wheel.Y < 0)
            OnPointerClick(pointer);
        else if (pointer.Wheel.Y > 0 && TakesInput && !IsWindowHidden)
            Backlog.Open();
    }

    protected override void Update()
    {
        if (TakesInput && !IsWindowHidden)
        {
            Player.Step();
            Window.Advance(Config);
        }
        HasInput = false;
    }

    internal void Say(Page page, string speaker)
    {
        Cast.Light(speaker);
        Window.Show(page);
        Backlog.Add(Config.HasVoices ? page : page with { Voice = "" });
        if (page.Voice is not "" || (Config.PageEndsVoice && (isPageVoice || Config.IsSkip)))
            Sounds.StopVoice();
        if (page.Voice is "")
            return;
        PlayVoice(page.Voice, isBehind: false);
        isPageVoice = true;
    }

    internal void PlayVoice(string fileName, bool isBehind)
    {
        if (!Config.HasVoices || (Config.IsSkip && !isBehind))
            return;
        Sounds.PlayVoice(fileName, isBehind);
        isPageVoice &= isBehind;
    }

    internal void ClearScene()
    {
        Layers.Remove(_ => true, fade: 0);
        Cast = new Cast(Layers, Config);
        Sounds.StopAmbience();
    }

    internal void PlayMovie(GraphicInfo movie)
    {
        CloseWindow();
        moviePlayer.Volume = Sounds.MovieVolume;
        if (Files[movie] is Template clip)
            moviePlayer.Play(clip);
    }

    internal void StopMovie() => moviePlayer.Clip = null;
}
