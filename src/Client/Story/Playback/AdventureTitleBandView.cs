using VEM.Novel;

namespace VEM.Story;

/// <summary>
/// The banner with the title of an episode. The text window and the buttons are hidden while it is shown. A tap ends it early.
/// </summary>
[FromTemplate]
public sealed class AdventureTitleBandView : Component
{
    const string Name = "Title";
    const float LeaveTime = 0.4f;

    /// <summary>The designs of the banner, by <see cref="TitleType"/>.</summary>
    SceneObject[] titleView = null!;

    /// <summary>The area for the episode's number in each design. It is hidden if there is no number.</summary>
    SceneObject[] subTitleView = null!;

    Label[] talkText = null!;
    Label[] titleText = null!;

    /// <summary>The designs: B for an episode, P for a part or a chapter.</summary>
    enum TitleType
    {
        B,
        P,
    }

    /// <summary>Whether the banner was shown long enough. Its animation sets this.</summary>
    public bool IsView { get; set; }

    /// <summary>Reads a scenario's row that shows the banner: <c>/title: talk,title,type</c>.</summary>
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
