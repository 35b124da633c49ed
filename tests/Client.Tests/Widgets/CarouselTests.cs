namespace VEM.Tests.Widgets;

public sealed class CarouselTests : ClientTestBase
{
    readonly List<int> clicked = [];
    InfinityScroll carousel = null!;
    CarouselIndicator dots = null!;

    public CarouselTests() => ComponentTypes.Add(typeof(CarouselTests).Assembly);

    public sealed class PageRow : ListItemViewBase;

    void Show(int count)
    {
        Templates.Read("Test/Page", "<PageRow size='100 60'><CustomEventView id='eventView' anchor='Stretch'/></PageRow>");
        Templates.Read("Test/Carousel", "<Use template='Kit/Carousel' size='100 94' itemPrototype='Test/Page'/>");
        carousel = Templates.Get("Test/Carousel")!.Instantiate<InfinityScroll>(Root);
        dots = carousel.Object.GetInChildren<CarouselIndicator>()!;
        carousel.OnClick.Subscribe(data => clicked.Add(data.Id));
        var model = new ListModel(CustomeEventType.Click);
        model.SetListItems([.. Enumerable.Range(0, count).Select(i => new PlainItem(i))]);
        carousel.Initialize(model);
        Host.Step();
    }

    /// <summary>Returns the number of the page in the middle. If the carousel has dots, the dot of this page must be lit.</summary>
    int Page()
    {
        clicked.Clear();
        Host.Tap(new Vector2(0, 17));
        int page = Assert.Single(clicked);
        if (dots.Object.ActiveSelf)
            Assert.Equal(page, dots.Object.Children.ToList().FindIndex(dot => dot.Child("on")!.ActiveSelf));
        return page;
    }

    void Drag(float way)
    {
        Host.Drag(new Vector2(-way / 2, 17), new Vector2(way / 2, 17), 3);
        Host.Run(0.5);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(5)]
    public void It_turns_both_ways_without_end(int count)
    {
        Show(count);
        Assert.Equal(0, Page());
        for (int i = 1; i <= count * 3; i++)
        {
            Drag(-90);
            Assert.Equal(i % count, Page());
        }
        for (int i = 1; i <= count * 2; i++)
        {
            Drag(90);
            Assert.Equal((count * 2 - i) % count, Page());
        }
    }

    [Fact]
    public void Let_go_before_the_middle_it_turns_back()
    {
        Show(5);
        Drag(-40);
        Assert.Equal(0, Page());
        Assert.Equal(0, carousel.Object.GetInChildren<ScrollArea>()!.Content.Place.AnchoredPosition.X);
    }

    [Fact]
    public void The_wheel_leaves_it_on_its_page()
    {
        Show(3);
        Host.Loop.Input.Report(0, TouchPhase.Wheel, new Vector2(0, 17), wheel: new Vector2(0, -1));
        Host.Run(0.5);
        Assert.Equal(0, carousel.Object.GetInChildren<ScrollArea>()!.Content.Place.AnchoredPosition.X);
    }

    [Fact]
    public void It_turns_by_itself_but_not_out_of_the_players_hand()
    {
        Show(3);
        carousel.MoveNext(true, 0.3f);
        Host.Run(0.5);
        Assert.Equal(1, Page());
        Host.Loop.Input.Report(0, TouchPhase.Down, new Vector2(0, 17));
        Host.Loop.Input.Report(0, TouchPhase.Move, new Vector2(-30, 17));
        Host.Step();
        Assert.True(carousel.IsDrag.CurrentValue);
        carousel.MoveNext(true, 0.3f);
        Host.Run(0.5);
        Host.Loop.Input.Report(0, TouchPhase.Up, new Vector2(-30, 17));
        Host.Run(0.5);
        Assert.Equal(1, Page());
    }

    [Fact]
    public void A_single_page_stays_where_it_is()
    {
        Show(1);
        carousel.MoveNext(false, 0);
        Drag(-90);
        Assert.False(dots.Object.ActiveSelf);
        Assert.Equal(0, Page());
    }
}
