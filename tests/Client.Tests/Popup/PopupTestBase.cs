namespace VEM.Tests;

/// <summary>A test with the popup layers, the back key, and a plain popup with three buttons in the middle of the stage.</summary>
public abstract class PopupTestBase : ClientTestBase
{
    const string Window = """
        <PopupViewBase anchor="Stretch">
          <CustomEventView id="block"/>
          <CanvasGroup id="window" size="600 400">
            <ButtonWrapper id="btns" at="-200 0"><VEMButton id="button"><With.TouchArea catchesHits="true"/></VEMButton></ButtonWrapper>
            <ButtonWrapper id="btns" at="0 0"><VEMButton id="button"><With.TouchArea catchesHits="true"/></VEMButton></ButtonWrapper>
            <ButtonWrapper id="btns" at="200 0"><VEMButton id="button"><With.TouchArea catchesHits="true"/></VEMButton></ButtonWrapper>
          </CanvasGroup>
        </PopupViewBase>
        """;

    protected PopupTestBase()
    {
        Templates.Read("Test/Popup", Window);
        PopupController.Setup(Layer("First"), Layer("Second"), Layer("Third"));
        LoadingController.Initialize(Layer("Loading"));
        Templates.Get("Prefab/GameManager")!.Instantiate(Root);
        Host.RunUntil(() => GameManager.Instance.IsLoaded);
    }

    SceneObject Layer(string name)
    {
        var layer = new SceneObject(name, Root);
        layer.Place.Stretch();
        return layer;
    }

    protected static SceneObject On(PopupLayer layer) => PopupController.GetLayer(layer)!;

    /// <summary>Returns whether this sound was the last one to start.</summary>
    protected static bool HasSounded(string name)
    {
        SoundManager sounds = SoundManager.Instance;
        SoundChannel latest = sounds.Se[(sounds.CurrentSeChannel + sounds.Se.Length - 1) % sounds.Se.Length];
        return latest.Clip is { } clip && clip == SoundData.GetSe(name);
    }

    /// <summary>Returns the visible texts on a layer, from back to front.</summary>
    protected static string[] TextsOn(PopupLayer layer) =>
        [.. On(layer).GetAllInChildren<Label>().Where(label => label.Object.IsActive && label.Text.Length > 0).Select(label => label.Text)];

    /// <summary>Taps the object that shows this text.</summary>
    protected void PressText(string text, PopupLayer layer = PopupLayer.First)
    {
        Host.Tap(On(layer).GetAllInChildren<Label>().First(label => label.Object.IsActive && label.Text == text).Object);
        Host.Run(0.5);
    }

    /// <summary>Opens a popup and records its answer.</summary>
    protected Opened Open(bool autoHide = true, PopupLayer layer = PopupLayer.First) => Open<TestPopup>(new TestModel(layer, autoHide));

    protected Opened Open<T>(IPopupModel model)
        where T : PopupPresenterBase, new()
    {
        var opened = new Opened(Host.Await(PopupController.Show<T>(model)));
        Read();
        return opened;
    }

    /// <summary>Waits until the popup accepts taps. Earlier taps are ignored, because nobody can have read the popup yet.</summary>
    protected void Read() => Host.Run(0.5);

    protected void Back()
    {
        Host.Loop.Input.ReportBackKey();
        Host.Run(0.5);
    }

    /// <summary>Taps one of the test popup's buttons, counted from 0, and waits for everything that follows.</summary>
    protected void Press(int button)
    {
        Host.Tap(new Vector2(200 * (button - 1), 0));
        Host.Run(0.5);
    }

    protected void PressBeside()
    {
        Host.Tap(new Vector2(600, 300));
        Host.Run(0.5);
    }

    protected sealed class Opened
    {
        public Opened(Observable<IPopupData> answers) => answers.Subscribe(Answers.Add);

        public List<IPopupData> Answers { get; } = [];
        public IPopupData Answer => Assert.Single(Answers);
        public int Button => Answer.BtnId;
    }

    protected sealed class TestModel(PopupLayer layer, bool autoHide) : IPopupModel
    {
        public PopupLayer Layer => layer;
        public int[] ButtonIds => [10, 11, 12];
        public bool AutoHide => autoHide;
        public bool IsDisposed { get; private set; }

        public void Dispose() => IsDisposed = true;
    }

    protected class TestPopup : PopupPresenterBase
    {
        protected virtual string Template => "Test/Popup";

        protected override async Task<bool> Build(int idx, SceneObject parent)
        {
            if (await CreateView<PopupViewBase>(Template, parent) is not { } built)
                return false;
            built.Initialize(new PopupData(idx, 0), model.ButtonIds);
            built.UpdateView(model).Forget();
            return true;
        }
    }
}
