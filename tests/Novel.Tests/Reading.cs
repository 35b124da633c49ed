using SkiaSharp;

namespace VEM.Novel.Tests;

/// <summary>
/// Runs the story player without the game, on a plain template and with invented files. Sounds are only recorded, not played.
/// </summary>
sealed class Reading : IScenarioSource, IScenarioSounds, IDisposable
{
    const string Master = """
        @layer Bg Bg
        @layer Chara Chara
        @layer Sprite Sprite
        @character Ann ann.png voice=ann_ color=#ff0000
        @face happy face2 01
        @character Ben ben.png
        @character Cho cho.png
        @character Dan dan.png
        @texture harbour harbour.png light=#8080ff
        @texture forest forest.png
        @texture shard shard.png
        @particle rain rain.png
        @music day day.ogg day_loop.ogg
        @sound clock clock.ogg
        @ambience waves waves.ogg
        @voice call call.ogg
        """;

    const string Stage = """
        <ScenarioEngine size="1280 720">
          <Shape anchor="Stretch" catchesHits="true"/>
          <LayerSet id="Layers" anchor="Stretch" objectTemplate="Object"/>
          <ScenarioCurtain id="Curtain" anchor="Stretch"><Shape id="cloth" anchor="Stretch" active="false"/></ScenarioCurtain>
          <VideoPlayer id="moviePlayer"/>
          <Group id="reading" anchor="Stretch">
            <TextWindow id="Window" anchor="Bottom" size="1160 176">
              <With.CanvasGroup id="group"/>
              <Group><With.CanvasGroup id="ground"/></Group>
              <Label id="text" anchor="Stretch"/>
              <Group id="namePlate"><Shape id="nameColor"/><Label id="speaker"/></Group>
              <Group id="nextMark"/>
            </TextWindow>
            <ChoiceBox id="Choices" anchor="Stretch" rowTemplate="Row"><Group id="rows"/></ChoiceBox>
            <Group id="menuArea"/>
          </Group>
          <Backlog id="Backlog" active="false" rowTemplate="Past">
            <ScrollArea id="scroll"><VerticalLayout id="Content"/></ScrollArea>
            <NovelButton id="close"/>
          </Backlog>
        </ScenarioEngine>
        """;

    static readonly Dictionary<string, string> templates = new()
    {
        ["Object"] = """
            <GraphicObject>
              <With.CanvasGroup id="group"/>
              <With.TimelinePlayer id="gestures"/>
              <Group id="bodyRoot" anchor="Stretch"/>
            </GraphicObject>
            """,
        ["Row"] = """<NovelButton size="600 60"><Shape anchor="Stretch" catchesHits="true"/><Label/></NovelButton>""",
        ["Past"] = """<BacklogRow><Label id="speaker"/><Shape id="nameColor"/><Label id="text"/><NovelButton id="replay"/></BacklogRow>""",
    };

    readonly string rows;
    readonly List<string> heard = [];

    /// <summary>The voice that was started in this frame. If it is stopped before the next frame, nobody hears it.</summary>
    (string Name, double At)? newVoice;

    /// <param name="rows">The rows of the first scenario. Other scenarios can follow.</param>
    public Reading(string rows)
    {
        this.rows = $"@scenario First\n{rows}";
        ComponentTypes.Add(typeof(ScenarioEngine).Assembly);
        Templates.Source = templates.GetValueOrDefault;
        Engine = Templates.Read("Stage", Stage).Instantiate<ScenarioEngine>(Host.Loop.Stage.Root);
        Engine.Connect(this, this);
        Errors = Host.Await(Engine.Load("chapter", new CommandTable(), CancellationToken.None));
        Assert.True(Engine.JumpScenario("First"));
        Host.Run(0.1);
    }

    public VirtualHost Host { get; } = new();
    public ScenarioEngine Engine { get; }
    public IReadOnlyList<string> Errors { get; }

    public string Page => Engine.Window.Object.GetInChildren<Label>()!.Text;

    /// <summary>The names of the objects on the layers, from back to front, without those that are leaving.</summary>
    public string Shown =>
        string.Join(
            ' ',
            Engine.Layers.Object.GetAllInChildren<GraphicObject>().Where(each => !each.IsLeaving).Select(each => each.Object.Name)
        );

    /// <summary>Finishes the current page, turns to the next one, and returns its text.</summary>
    public string Turn()
    {
        if (Engine.Window.IsTyping)
            Host.Tap(Vector2.Zero);
        Host.Tap(Vector2.Zero);
        Host.Run(1);
        return Page;
    }

    public string TakeHeard()
    {
        string all = string.Join(", ", heard);
        heard.Clear();
        return all;
    }

    public void Dispose()
    {
        Engine.Clear();
        Host.Dispose();
        Assert.Empty(Host.Faults);
        Assert.Empty(Errors);
    }

    // Files ----------------------------------------------------------------------------------------------------------

    Task<T?> IScenarioSource.Load<T>(string fileName, CancellationToken unwanted)
        where T : class
    {
        object file =
            fileName == ScenarioEngine.MasterChapterKey ? Master
            : fileName == "chapter" ? rows
            : new Sprite(SKImage.Create(new SKImageInfo(8, 8)));
        return Task.FromResult((T?)file);
    }

    Task IScenarioSource.Download(IEnumerable<string> fileNames, CancellationToken stop) => Task.CompletedTask;

    // Sounds ---------------------------------------------------------------------------------------------------------

    public bool IsPlayingVoice { get; set; }

    float IScenarioSounds.MovieVolume => 1;

    void IScenarioSounds.PlayMusic(SoundInfo music, float fade) => heard.Add($"music {Name(music.FileName)}+{Name(music.LoopFileName)}");

    void IScenarioSounds.StopMusic(float fade) => heard.Add($"music off {fade}");

    void IScenarioSounds.PlayEffect(string fileName, bool loop) => heard.Add($"{Name(fileName)}{(loop ? " loop" : "")}");

    void IScenarioSounds.StopEffects(bool onlyLoop) => heard.Add(onlyLoop ? "loop off" : "effects off");

    void IScenarioSounds.PlayAmbience(string fileName) => heard.Add(Name(fileName));

    void IScenarioSounds.StopAmbience() => heard.Add("ambience off");

    void IScenarioSounds.PlayVoice(string fileName, bool isBehind)
    {
        heard.Add($"{Name(fileName)}{(isBehind ? " behind" : "")}");
        if (!isBehind)
            newVoice = (heard[^1], Clock.Now);
    }

    void IScenarioSounds.StopVoice()
    {
        if (newVoice is var (name, at) && at == Clock.Now)
            heard.Remove(name);
        newVoice = null;
    }

    static string Name(string fileName) => Path.GetFileNameWithoutExtension(fileName);
}
