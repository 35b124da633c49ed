namespace VEM.Home;

// The characters, and the way from place to place.
public sealed partial class HomePresenter
{
    Task ChangeScreenPosition(bool isRight) => model.ChangeScreenPosition(isRight) ? MoveTo(model.GetScreenPosition()) : Task.CompletedTask;

    /// <summary>Sends away what stood at the last place, and brings in what stands at the next.</summary>
    async Task MoveTo(HomeScreenPosition next)
    {
        if (next != HomeScreenPosition.Right)
            view.UpdateJukeboxEffect(false);
        List<int> shown = model.GetActiveCharaIndices();
        IEnumerable<Task> places = Enumerable
            .Range(0, (int)HomeScreenPosition.Max)
            .Cast<HomeScreenPosition>()
            .Select(place => view.UpdateActivationBackground(place, model.GetScreenMoveDirection(place), place == next));
        IEnumerable<Task> characters = model.CharaPictures.Select(chara =>
            view.UpdateActivationCharas(chara.Idx, chara.Position, model.GetScreenMoveDirection(chara.Position), shown.Contains(chara.Idx))
        );
        await Task.WhenAll([.. places, .. characters]);
        StopIfOver();
        UpdateAnnounce();
        await HandOverScenery();
        if (next == HomeScreenPosition.Right)
            view.UpdateJukeboxEffect(true);
    }

    void UpdateAnnounce()
    {
        view.UpdateLeftAdvAnnouce(model.GetLeftAdvAnnounceIsDisplayed(), model.GetLeftAdvAnnounceIsNotPlayed());
        view.UpdateRightdvAnnouce(model.GetRightAdvAnnounceIsDisplayed(), model.GetRightAdvAnnounceIsNotPlayed());
    }

    void SubscribeCharaRP()
    {
        foreach (HomeCharaPictureModel chara in model.CharaPictures)
        {
            Bind(chara.Id.CombineLatest(chara.Transformed, (_, _) => chara), each => Reload(each).Forget());
            Bind(chara.Scenario.IsNotPlayed.CombineLatest(chara.Scenario.Scenario, (_, _) => chara), UpdateScenario);
        }
        Bind(model.UniquePicture.HasReport, view.UpdateHasReport);
    }

    async Task Reload(HomeCharaPictureModel chara)
    {
        await view.UpdateChara(
            chara.Idx,
            chara.GetCharaPath(),
            chara.GetFaceValue(),
            chara.GetHasWeaponValue(),
            chara.GetTransformedValue()
        );
        view.UpdateColor(chara.Idx, SKColors.White, model.TimeOfDay);
    }

    void UpdateScenario(HomeCharaPictureModel chara)
    {
        view.UpdateActiveAdvBtn(chara.Idx, HomeModel.HasScenario(chara), chara.Scenario.GetIsNotPlayedValue());
        UpdateAnnounce();
    }

    /// <summary>Leaves for the stories of the character at a slot.</summary>
    Task GotoStories(int slot)
    {
        var stories = new StoryPresenterElementsModel(StoryModeType.Unit, model.CharaPictures[slot].GetIdValue(), ScenarioId: 0);
        return GoTo(new PresenterModel(Presenter.Story, stories), CreateHeaderHistoryModel());
    }

    /// <summary>A character answers a tap with a face, a jump and a line.</summary>
    async Task OnClickChara(int slot)
    {
        CancellationToken unwanted = TakeVoice(slot);
        if (model.GetCharaReaction(slot) is not { } reaction || await LoadLine(reaction) is not { } line)
            return;
        PlaySe(Se.Poke);
        view.UpdateFace(slot, reaction.Face);
        view.DoTapAction(slot);
        await Clock.Until(() => !view.IsTapAction(slot), unwanted);
        // The player need not hear her out.
        Speak(slot, line, unwanted).Forget();
    }
}
