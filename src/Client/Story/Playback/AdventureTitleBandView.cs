using VEM.Novel;

namespace VEM.Story;

/// <summary>The band with an episode's title. Window and buttons are away while it shows, and a tap sends it off early.</summary>
[FromTemplate]
public sealed class AdventureTitleBandView : Component
{
    const string Name = "Title";
    const float LeaveTime = 0.4f;

    /// <summary>The designs, in the order of <see cref="TitleType"/>.</summary>
    SceneObject[] titleView = null!;

    /// <summary>Shown only with a talk text.</summary>
    SceneObject[] subTitleView = null!;

    Label[] talkText = null!;
    Label[] titleText = null!;

    /// <summary>An episode's band, and the plaque of a part or chapter.</summary>
    enum TitleType
    {
        B,
        P,
    }

    /// <summary>Set by its clip once it has been shown.</summary>
    public bool IsView { get; set; }

    /// <summary>Reads <c>/title: talk,title,type</c>.</summary>
    public static void ReadRow(ScenarioRow row, ChapterReader reader)
    {
        if (reader.Need<GraphicInfo>(row, "@texture", Name) is not { } band || reader.Layer(row, LayerType.Title) is not { } layer)
            return;
        string[] pieces = [.. row.Text.Split(','), "", ""];
        TitleType type = TitleType.B;
        if (row.Text is "" || (pieces[2] is not "" && !Enum.TryParse(pieces[2], out type)))
            reader.Report(row, "a title is written /title: talk,title or /title: talk,title,P");
        reader.Add(
            new ScenarioCommand(Show)
            {
                Graphics = [band],
                Waits = engine => BandOf(engine) is { IsView: false } && !engine.HasInput && !engine.Config.IsSkip,
            }
        );
        reader.Add(engine =>
        {
            engine.ShowsMenu |= engine.Layers.Find(Name) is not null;
            engine.Layers.Remove(Name, LeaveTime);
        });

        void Show(ScenarioEngine engine)
        {
            if (GameManager.Instance.TutorialManager.IsProgression())
                return;
            engine.CloseWindow();
            engine.ShowsMenu = false;
            engine.Layers.Draw(Name, band, layer, fade: 0).Apply(row);
            BandOf(engine)?.Initialize(pieces[0], pieces[1], type);
        }
    }

    static AdventureTitleBandView? BandOf(ScenarioEngine engine) =>
        engine.Layers.Find(Name)?.Object.GetInChildren<AdventureTitleBandView>();

    void Initialize(string talk, string title, TitleType type)
    {
        for (int i = 0; i < titleView.Length; i++)
        {
            titleView[i].SetActive(i == (int)type);
            subTitleView[i].SetActive(talk is not "");
            talkText[i].Text = talk;
            titleText[i].Text = title;
        }
    }
}
