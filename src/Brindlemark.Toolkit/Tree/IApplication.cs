namespace Brindlemark.Toolkit;

/// <summary>What a host runs. No frame passes between a pause and its resume.</summary>
public interface IApplication
{
    void Start(Stage stage);

    void Pause();

    void Resume();

    /// <summary>Time went by with neither frames nor a pause, as when the machine sleeps.</summary>
    void CatchUp(double seconds);

    void Quit();
}
