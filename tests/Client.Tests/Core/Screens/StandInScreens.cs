namespace VEM.Tests;

public static class StandInScreens
{
    /// <summary>Replaces a screen by an almost empty one with a back button, for tests that only pass through it.</summary>
    public static void StandInFor(this PlayHost play, Presenter screen)
    {
        const string Template = """
            <Group anchor="Stretch">
              <With.TestScreenScope/>
              <TestScreenView anchor="Stretch">
                <Use template="Kit/Button" id="ask" text="質問"/>
                <VEMTextLabel id="answer"/>
              </TestScreenView>
            </Group>
            """;
        ComponentTypes.Add(typeof(TestScreenScope).Assembly);
        TestScreenPresenter.IsTop = false;
        play.Add(new Dictionary<string, string> { [$"Assets/Prefabs/Presenter/{screen}.prefab"] = Template });
    }
}
