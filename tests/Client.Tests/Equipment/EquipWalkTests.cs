namespace VEM.Tests.Equipment;

public sealed class EquipWalkTests
{
    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen()
    {
        using var play = new PlayHost();
        new Walk(play, Presenter.Equip).Take(taps: 1500, proof: SwitchMode);

        void SwitchMode()
        {
            if (play.Find<EquipStrengthenView>() is not null)
            {
                play.Host.Run(5);
                play.Back();
            }
            bool isSale = play.Sees("装備売却");
            play.Tap(isSale ? "一覧へ" : "売却へ");
            play.WaitFor(isSale ? "装備一覧" : "装備売却");
        }
    }
}
