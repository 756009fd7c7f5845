namespace Brindlemark.Toolkit;

/// <summary>What a host runs. No frame passes between a pause and its resume.</summary>
public interface IApplication
{
    void Start(Stage stage);

    void Pause();

    void Resume();

    void Quit();
}
